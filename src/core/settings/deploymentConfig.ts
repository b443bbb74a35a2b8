import { type DeploymentEntry, deployments } from './deployments';

/** Finds the deployment whose URL equals `origin`, port included and without a trailing "/". */
export function findDeployment(
  origin: string,
  rows: readonly DeploymentEntry[],
): DeploymentEntry | undefined {
  return rows.find(({ trelvo3, webapp }) => webapp.url === origin || trelvo3.url === origin);
}

export const deploymentConfig = findDeployment(globalThis.location.origin, deployments);
