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

// The address comes with the content: only https and the paths above may be opened.
export function isValidRedirectUrl(address: string): boolean {
  return /^https:\/\/[^/]/i.test(address) || ValidRedirectUrls.some(({ code }) => code === address);
}
