/*
 * Lists the role strings of users and decides which of them count as administrative staff.
 */
import type { ValueOf } from '../valueOf';

/** The roles of signed-in users. */
export const UserRole = {
  adminStaff: 'admin-staff',
  caregiver: 'caregiver',
  contactTracer: 'contact-tracer',
  developer: 'developer',
  doctor: 'doctor',
  entClerk: 'ent-clerk',
  erasAdminStaff: 'eras-admin-staff',
  lambda: 'lambda',
  moa: 'moa',
  organizationAdmin: 'organization-admin',
  pacClerk: 'pac-clerk',
  patient: 'patient',
  drimNavigator: 'drim-navigator',
  staff: 'staff',
  support: 'support',
  user: 'user',
  manager: 'manager',
} as const;
export type UserRole = ValueOf<typeof UserRole>;

/**
 * 'admin-staff' itself is not in this list, so a search here alone would miss it; `isAdminStaff`
 * checks it separately.
 */
export const AdminStaffRoles: readonly UserRole[] = [
  'eras-admin-staff',
  'moa',
  'pac-clerk',
  'drim-navigator',
  'ent-clerk',
  'doctor',
  'staff',
];

export const AdminStaffOrganizationRoles = AdminStaffRoles;

/**
 * Undefined matches no role and gives false; 'moa' gives true and 'patient' false.
 */
export function isAdminStaff(role: string | undefined): boolean {
  // `some` accepts a plain string, which `includes` on a list of `UserRole` would reject at
  // compile time.
  return role === UserRole.adminStaff || AdminStaffRoles.some((staffRole) => staffRole === role);
}
