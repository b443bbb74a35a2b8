/**
 * Lists the codes and display texts for contact methods and patient roles, with codes in lower
 * case.
 */
export const preferredContact = {
  phone: { code: 'phone', display: 'Phone' },
  email: { code: 'email', display: 'E-mail' },
} as const;

export const roleType = {
  employee: { code: 'employee', display: 'Employee' },
  vendor: { code: 'vendor', display: 'Vendor' },
  visitor: { code: 'visitor', display: 'Visitor' },
} as const;
