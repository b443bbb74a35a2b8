import { emailConnections } from './deployments';

export function getConnectionForEmail(email: string): string | undefined {
  const domain = email.slice(email.indexOf('@') + 1);
  return Object.hasOwn(emailConnections, domain) ? emailConnections[domain] : undefined;
}
