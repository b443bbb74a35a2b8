import { type DeploymentEntry, deployments } from './deployments';

/** Origins are compared as exact text: another port or a closing "/" is another place. */
export function findDeployment(
  origin: string,
  rows: readonly DeploymentEntry[],
): DeploymentEntry | undefined {
  return rows.find(({ trelvo3, webapp }) => webapp.url === origin || trelvo3.url === origin);
}

export const deploymentConfig = findDeployment(globalThis.location.origin, deployments);
