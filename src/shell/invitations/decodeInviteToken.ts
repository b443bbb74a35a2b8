import { jwtDecode } from 'jwt-decode';
import { stringOrUndefined } from '@/vocabulary';

type Payload = {
  type?: unknown;
  payload?: { organizationName?: unknown; recipient?: unknown };
  command?: { data?: { code?: unknown } };
};

export type InviteClaims = {
  type?: string;
  organizationName?: string;
  /** A reference to the Patient that the organisation has made for the invitee. */
  recipient?: string;
  registrationCode?: string;
};

/** Does not verify the signature, so use the claims for labels and look-ups only. */
export function decodeInviteToken(token: string): { claims?: InviteClaims; error?: unknown } {
  try {
    const { type, payload, command } = jwtDecode<Payload>(token);
    return {
      claims: {
        type: stringOrUndefined(type),
        organizationName: stringOrUndefined(payload?.organizationName),
        recipient: stringOrUndefined(payload?.recipient),
        registrationCode: stringOrUndefined(command?.data?.code),
      },
    };
  } catch (error) {
    return { error };
  }
}
