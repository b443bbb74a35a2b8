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
export function isValidRedirectUrl(address: unknown): address is string {
  if (typeof address !== 'string') return false;
  if (ValidRedirectUrls.some(({ code }) => code === address)) return true;
  return URL.canParse(address) && new URL(address).protocol === 'https:';
}
