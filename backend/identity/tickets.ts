import { randomUUID } from 'node:crypto';
import type { Collections } from '../collections';

/** A secret that identifies an account and can be used once. */
export type Ticket = {
  id: string;
  kind: 'login' | 'code' | 'passwordReset';
  userId: string;
  /** Only for the kind `code`: nonce and PKCE challenge of the authorization request. */
  request?: { nonce?: string; challenge: string };
};

export function issueTicket({ tickets }: Collections, ticket: Omit<Ticket, 'id'>): string {
  const id = randomUUID();
  tickets.push({ ...ticket, id });
  return id;
}

export function findTicket({ tickets, accounts }: Collections, kind: Ticket['kind'], id: unknown) {
  const ticket = tickets.find((issued) => issued.id === id && issued.kind === kind);
  const account = accounts.find(({ userId }) => userId === ticket?.userId);
  return ticket && account && { account, request: ticket.request };
}

export function redeemTicket(collections: Collections, kind: Ticket['kind'], id: unknown) {
  const found = findTicket(collections, kind, id);
  if (found) collections.tickets = collections.tickets.filter((ticket) => ticket.id !== id);
  return found;
}
