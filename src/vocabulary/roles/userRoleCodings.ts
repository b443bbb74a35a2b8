/*
 * Pairs ten of the user roles with display names and offers them both as a record and as a list.
 * The codes come from `UserRole`, so a changed role string carries over by itself.
 */
import { UserRole } from './userRole';

/** The codings of user roles, which have no code system. */
export const UserRoleCodeSystemMap = {
  caregiver: { code: UserRole.caregiver, display: 'Caregiver' },
  developer: { code: UserRole.developer, display: 'Developer' },
  doctor: { code: UserRole.doctor, display: 'Doctor' },
  organizationAdmin: { code: UserRole.organizationAdmin, display: 'Organization Admin' },
  entClerk: { code: UserRole.entClerk, display: 'ENT Clerk' },
  erasAdminStaff: { code: UserRole.erasAdminStaff, display: 'ERAS Admin Staff' },
  moa: { code: UserRole.moa, display: 'Medical Office Assistant' },
  pacClerk: { code: UserRole.pacClerk, display: 'Pre-Admission Clinic Clerk' },
  patient: { code: UserRole.patient, display: 'Patient' },
  drimNavigator: { code: UserRole.drimNavigator, display: 'DRIM Navigator' },
} as const;

/**
 * Holds the same objects in the order of the record, caregiver first.
 */
export const UserRoleCodeSystem = Object.values(UserRoleCodeSystemMap);
