/*
 * Turns codes that people were given into invitation tokens, and tells the app what stands behind
 * a token. A short code leads to an invitation that is stored already, while a sign-up code stores
 * a new invitation with every successful request.
 */
import { randomUUID } from 'node:crypto';
import { OrganizationPreferenceConfig } from '@/vocabulary';
import { requireFound } from '../checks';
import { newInvitation, signUpCodes } from '../data/invitations';
import { invitationOf, invitationToken, verificationOf } from '../identity/linkTokens';
import { json } from '../reply';
import { Refusal, type Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/shortcode/:code',
    answer({ params, collections }) {
      const invitation = collections.invitations.find(({ shortCode }) => shortCode === params.code);
      return { token: invitationToken(requireFound(invitation)) };
    },
  },
  {
    method: 'GET',
    path: '/api/v1/RegistrationCode/:code/verify',
    answer({ params, collections }) {
      const code = params.code?.toUpperCase() ?? '';
      // The code is looked up in upper case, so `abc` finds `ABC`. The lookup comes before the
      // push, so an unknown code stores nothing.
      const invitation = newInvitation(randomUUID(), requireFound(signUpCodes.get(code)), { code });
      collections.invitations.push(invitation);
      return { token: invitationToken(invitation) };
    },
  },
  {
    method: 'GET',
    path: '/api/v1/token/:token/publicPreference',
    answer({ params: { token = '' }, collections }) {
      const invitation = invitationOf(token, collections);
      const organization = collections.organizations.find(
        ({ id }) => id === invitation?.organizationId,
      );
      // Covers both a token without an invitation and an invitation whose organization is not
      // stored.
      if (!organization) throw new Refusal(400, 'Invalid Token');
      return OrganizationPreferenceConfig.getPublicConfig(organization.preference);
    },
  },
  {
    method: 'GET',
    path: '/api/v1/token/:token/fetchLatestEmail',
    answer({ params: { token = '' }, collections }) {
      // Accepts the token of an invitation or of a verification mail. For the latter it gives the
      // address that the account has now, not the one waiting for verification.
      const holder =
        invitationOf(token, collections) ?? verificationOf(token, collections)?.account;
      if (!holder) return json(400, { data: { error: { message: 'Invalid Token' } } });
      return holder.email ?? {};
    },
  },
] satisfies Route[];
