import { emailConnections } from './deployments';

export function getConnectionForEmail(email: string): string | undefined {
  return emailConnections.get(email.slice(email.indexOf('@') + 1));
}
