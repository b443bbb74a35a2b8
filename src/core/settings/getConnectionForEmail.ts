import { emailConnections } from './deployments';

/** Returns the sign-in connection for the domain of an e-mail address. */
export function getConnectionForEmail(
  email: string,
  connections = emailConnections,
): string | undefined {
  return connections.get(email.slice(email.indexOf('@') + 1));
}
