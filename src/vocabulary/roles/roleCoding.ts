/*
 * Builds codings that share one code system, whose URL is put together from the deployment's base
 * URL when the module loads.
 */
import { MODEL_PAGE_URL_BASE } from '../deployment';

export const CODING_SYSTEM_WORKFLOW_ROLE = `${MODEL_PAGE_URL_BASE}/fhir/system/workflowrole`;

type RoleCoding = Readonly<{ code: string; display: string; system: string }>;

export function roleCoding(code: string, display: string): RoleCoding {
  return { code, display, system: CODING_SYSTEM_WORKFLOW_ROLE };
}
