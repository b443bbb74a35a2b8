/*
 * Mails a signed-in person a link that verifies an address, handles the click on that link, and
 * lets an invitation count as proof too. The link carries a token for the account and the new
 * address, so the click needs no sign-in: the token alone names the account to change. The address
 * is stored on the account only at the click, together with the verified flag.
 */
import { requireAccount, requireQuery } from '../checks';
import { findAccount } from '../identity/findAccount';
import { invitationOf, verificationOf, verificationToken } from '../identity/linkTokens';
import { page } from '../identity/page';
import { redirect } from '../reply';
import { Refusal, type Route } from '../route';

const verifyPath = '/identity/verify-email';

export default [
  {
    method: 'GET',
    path: '/api/v1/auth0/verifyUserEmail',
    answer(call) {
      const { query, collections } = call;
      const account = requireAccount(call);
      requireQuery(query, 'endpoint');
      const to = (query.get('email') ?? account.email).toLowerCase();
      // An address that nobody holds falls back to the caller's own account, so only an address
      // held by a different account gives the 409.
      if ((findAccount(collections, to) ?? account) !== account) {
        throw new Refusal(409, 'This address belongs to another account');
      }
      const parameters = new URLSearchParams({
        token: verificationToken(account.userId, to),
        redirect: query.get('redirect') ?? '/',
      });
      const url = `${verifyPath}?${parameters}`;
      collections.mails.push({ to, subject: 'Verify your email address', url });
      return {};
    },
  },
  {
    method: 'GET',
    path: verifyPath,
    answer({ query, collections }) {
      const verified = verificationOf(requireQuery(query, 'token'), collections);
      // Looks the address up again, because another account may have taken it since the mail was
      // written. The owner then differs and the link ends in the 400 page.
      const owner = verified && (findAccount(collections, verified.email) ?? verified.account);
      if (!verified || owner !== verified.account) {
        return page('This link is no longer valid', '<p>Ask the app for a new mail.</p>', 400);
      }
      // Has to come before the assignment below, after which the two addresses are equal.
      if (owner.email !== verified.email) query.set('emailUpdated', 'true');
      Object.assign(owner, { email: verified.email, emailVerified: true });
      return redirect(`/verificationConfirmation?${query}`);
    },
  },
  {
    method: 'GET',
    path: '/api/v1/auth0/verifyUser/:token',
    answer(call) {
      const account = requireAccount(call);
      const invitation = invitationOf(call.params.token ?? '', call.collections);
      if (!invitation) throw new Refusal(400, 'Invalid Token');
      // An invitation proves only the address that it was sent to.
      account.emailVerified ||= invitation.email === account.email;
      // An account that was verified earlier stays verified, even if the invitation carries
      // another address.
      return { message: account.emailVerified ? 'Verified' : 'Not verified' };
    },
  },
] satisfies Route[];
