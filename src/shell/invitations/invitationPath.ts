/*
 * Builds the base path of an invitation, to which callers append `/confirm` or `/update`.
 */
import { pathSegment } from '@/core/safety';
import { TokenPayloadTypes } from '@/vocabulary';

export function invitationPath(token: string): string {
  return `/token/${pathSegment(token)}/${TokenPayloadTypes.trelVoInviteIndividual}`;
}
