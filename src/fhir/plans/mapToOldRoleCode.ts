/**
 * Finds the old name of a workflow role by searching the table by value, so the argument must be
 * the full reference including 'WorkflowRole/'. The reference listed for moa gives 'moa'; one that
 * isn't listed gives undefined.
 */
const WORKFLOW_ROLE_OLD_MAPPINGS = {
  doctor: 'WorkflowRole/2d64c05c-d168-46fb-82e2-82b70fb8040b',
  'ent-clerk': 'WorkflowRole/367d098b-c7b0-442f-ae0e-b289aa35dc41',
  'eras-admin-staff': 'WorkflowRole/a40954c0-a01b-4911-9c79-c409639a9b4c',
  moa: 'WorkflowRole/f256ef9c-221d-4eaa-97c3-df32e3ec3cb5',
  'pac-clerk': 'WorkflowRole/c304e660-88b4-436a-b202-eb8d12398e8c',
  'drim-navigator': 'WorkflowRole/8bfcd162-8d6b-4223-8062-607647ff71b3',
};

/** The name that a workflow role had before it became a resource. */
export function mapToOldRoleCode(workflowRole: string): string | undefined {
  const mappings = Object.entries(WORKFLOW_ROLE_OLD_MAPPINGS);
  return mappings.find(([, code]) => code === workflowRole)?.[0];
}
