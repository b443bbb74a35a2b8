/*
 * Computes the next list of registrations without changing the old one: additions go to the end,
 * and a registration with new observations moves to the front.
 */
import type {
  addOrganizationRegistration,
  removeOrganizationRegistration,
  setOrganizationRegistrationObservations,
} from './appActions';
import type { OrganizationRegistration } from './covidAppState';

type RegistrationEvent = ReturnType<
  | typeof addOrganizationRegistration
  | typeof removeOrganizationRegistration
  | typeof setOrganizationRegistrationObservations
>;

export function changeRegistrations(
  registrations: readonly OrganizationRegistration[],
  event: RegistrationEvent,
): readonly OrganizationRegistration[] {
  if (event.type === 'omv/addOrganizationRegistration') {
    return [...registrations, event.organizationRegistration];
  }

  const { organizationReferenceId } = event;
  const others = registrations.filter(
    ({ organization }) => organization.reference !== organizationReferenceId,
  );
  if (event.type === 'omv/removeOrganizationRegistration') return others;

  // Finds the first match; its repeats are missing from `others` too, so a, b, c, b becomes b, a,
  // c.
  const changed = registrations.find((registration) => !others.includes(registration));
  // For an unknown organisation the same array comes back.
  return changed ? [{ ...changed, observations: event.observations }, ...others] : registrations;
}
