/*
 * Decides which role, workflow role and organisation apply, given a profile and a wanted value.
 * The functions are pure, and each prefers the wanted or strongest value and then falls back step
 * by step, down to undefined.
 */
import { type RawReference, Reference } from '@/fhir';
import { MAKER_ORGANIZATION, UserRole } from '@/vocabulary';
import type { UserProfile, WorkflowRole } from '../appState';

/**
 * Strongest first; the order decides, so a user with 'caregiver' and 'developer' acts as
 * 'developer'.
 */
const rolesByPrecedence: readonly UserRole[] = [
  'developer',
  'organization-admin',
  'manager',
  'eras-admin-staff',
  'pac-clerk',
  'moa',
  'caregiver',
];

/**
 * Roles outside the list count only if no listed one is present; then the first given is used.
 */
export function pickContextRole(roles: readonly string[] = []): string | undefined {
  return rolesByPrecedence.find((role) => roles.includes(role)) ?? roles[0];
}

export function defaultWorkflowRole(roles: readonly WorkflowRole[] = []): WorkflowRole | undefined {
  return roles.find(({ display }) => display === 'MOA') ?? roles[0];
}

/**
 * Developers and support staff may act in any workflow role, other users only in the roles that
 * they have at the organisation.
 */
export function chooseWorkflowRole(
  { roles, workflowRoles, orgWorkflowRoles }: UserProfile,
  organization: RawReference | undefined,
  wanted: WorkflowRole | undefined,
): WorkflowRole | undefined {
  if (roles?.includes(UserRole.developer) || roles?.includes(UserRole.support)) {
    return wanted ?? defaultWorkflowRole(workflowRoles);
  }
  // Without an entry for the organisation nothing is allowed, and the result is undefined whatever
  // was wanted.
  const allowed = orgWorkflowRoles?.[organization?.reference ?? ''] ?? [];
  // Compares ids, because a role read from storage is never the same object as the one in the
  // profile.
  return wanted && allowed.some(({ id }) => id === wanted.id)
    ? wanted
    : defaultWorkflowRole(allowed);
}

/** Keeps `current` if the profile lists it, or if the profile names no organisation. */
export function chooseOrganization(
  profile: UserProfile,
  current: RawReference | undefined,
): RawReference | undefined {
  const organizations = profile.organizations ?? [];
  const find = (uri: string | undefined) =>
    organizations.find((entry) => Reference.getReferenceUriString(entry) === uri);
  // Compares URI strings for the same reason: `current` may come from storage or from a task.
  if (current && find(Reference.getReferenceUriString(current))) return current;

  const people = (profile.profiles ?? []) as readonly { managingOrganization?: RawReference }[];
  const managing = people.find((person) => person.managingOrganization)?.managingOrganization;
  // The maker's organisation goes first if the profile lists it. `current` is reached only when
  // there is neither a listed nor a managing organisation.
  return find(MAKER_ORGANIZATION.reference) ?? organizations[0] ?? managing ?? current;
}
