import { type DeploymentEntry, deployments } from './deployments';

/** Compares whole origins: a URL with another port or a trailing "/" does not match. */
export function findDeployment(
  origin: string,
  rows: readonly DeploymentEntry[],
): DeploymentEntry | undefined {
  return rows.find(({ trelvo3, webapp }) => webapp.url === origin || trelvo3.url === origin);
}

export const deploymentConfig = findDeployment(globalThis.location.origin, deployments);
