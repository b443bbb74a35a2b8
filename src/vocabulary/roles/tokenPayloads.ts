/*
 * Tells the kinds of token payload apart by their `type` and builds two claim names from the
 * deployment's namespace. The checks look at `type` alone, not at the signature.
 */
import { CLAIM_NAMESPACE } from '../deployment';
import type { ValueOf } from '../valueOf';

/** The kinds of signed token that a link carries. */
export const TokenPayloadTypes = {
  trelVoInviteIndividual: 'Trelvo-inviteIndividual',
  emailVerifiedUser: 'emailVerifiedUser',
} as const;
export type TokenPayloadTypes = ValueOf<typeof TokenPayloadTypes>;

export const AUTH0_SOLVANE_LINKED_IDS = `${CLAIM_NAMESPACE}/linked-ids`;
export const AUTH0_SOLVANE_EMAIL = `${CLAIM_NAMESPACE}/email`;

/**
 * A missing payload, or a `type` that is not a string, fails the strict comparison and gives
 * false.
 */
type Payload = { type?: unknown } | null;

export function isTrelvoInviteIndividualToken(payload?: Payload): boolean {
  return payload?.type === TokenPayloadTypes.trelVoInviteIndividual;
}

export function isEmailVerifiedUserToken(payload?: Payload): boolean {
  return payload?.type === TokenPayloadTypes.emailVerifiedUser;
}
