/*
 * Wraps two local storage entries in typed getters and setters. Absence has a single form: a
 * missing entry is read as undefined, and writing undefined removes the entry.
 */
import type { RawReference } from '@/fhir';
import { appLogger } from '@/vocabulary';
import type { WorkflowRole } from '../appState';
import { readLocalStorage, writeLocalStorage } from '../storage';

const organizationKey = 'LS_APP_CONTEXT_ORGANIZATION';
const workflowRoleKey = 'LS_APP_CONTEXT_WORKFLOW_ROLE';

/**
 * Turns the null default into undefined, which callers can pass straight to optional parameters.
 */
function read<Value>(key: string): Value | undefined {
  return readLocalStorage<Value | null>(key, null) ?? undefined;
}

/**
 * Browsers can throw when access to storage is denied. Since the error is caught for each key,
 * `clear` still tries the second one after the first fails.
 */
function remove(key: string): void {
  try {
    localStorage.removeItem(key);
  } catch (error) {
    appLogger.error(error);
  }
}

function write(key: string, value: object | undefined): void {
  if (value) writeLocalStorage(key, value);
  else remove(key);
}

/** Keeps the chosen organisation and workflow role in local storage for the next visit. */
export const appContextStorage = {
  getContextOrg: () => read<RawReference>(organizationKey),
  setContextOrg: (organization?: RawReference) => write(organizationKey, organization),
  getContextWorkflowRole: () => read<WorkflowRole>(workflowRoleKey),
  setContextWorkflowRole: (workflowRole?: WorkflowRole) => write(workflowRoleKey, workflowRole),
  clear: () => [organizationKey, workflowRoleKey].forEach(remove),
};
