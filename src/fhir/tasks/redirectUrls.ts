/**
 * Pairs app paths, one of them with a query string, with display labels. `as const` makes the list
 * readonly and keeps the codes as literal types.
 */
export const ValidRedirectUrls = [
  { code: '/activity', display: 'Activity' },
  { code: '/insights', display: 'Insights' },
  { code: '/modules', display: 'Modules' },
  { code: '/tasks', display: 'Tasks' },
  { code: '/home', display: 'Home' },
  { code: '/calendar', display: 'Calendar' },
  { code: '/medicationRequest/add', display: 'Medication Request' },
  {
    code: '/medicationAdministration?selfMedicationAdministration=true',
    display: 'Record a Dose',
  },
  { code: '/painTracking', display: 'Pain Check' },
] as const;
