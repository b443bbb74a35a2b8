/*
 * Creates accounts with a password, resets forgotten passwords and shows the mailbox page. A reset
 * runs on a ticket: the change request issues it and puts its link in a mail, opening the link
 * looks it up, and posting the form redeems it and stores the new hash. A mail is an entry in
 * `collections.mails`, which the mailbox page reads.
 */
import { randomUUID } from 'node:crypto';
import { requireFields } from '../checks';
import { newAccount, passwordConnection } from '../data/accounts';
import { findAccount } from '../identity/findAccount';
import { link, list, page } from '../identity/page';
import { hashPassword, isStrongPassword } from '../identity/passwords';
import { findTicket, issueTicket, redeemTicket } from '../identity/tickets';
import { bytes, escapeHtml, json, redirect } from '../reply';
import type { Route } from '../route';

const resetPath = '/identity/reset-password';
const passwordRules =
  'At least 8 characters, of three kinds: lower case, upper case, numbers, special characters.';

/**
 * The form has no action, so the browser posts it back to the address it came from, with the
 * ticket still in the query. A status other than 200 adds the note about the weak password.
 */
const passwordForm = (status: number) =>
  page(
    'Choose a new password',
    `<form method="post">
      <label>New password <input name="password" type="password" autocomplete="new-password"></label>
      <p>${status === 200 ? '' : '<strong>This password is too weak.</strong> '}${passwordRules}</p>
      <button>Save</button>
    </form>`,
    status,
  );

const resetOutcome = (outcome: Record<string, string>) =>
  redirect(`/resetpassword?${new URLSearchParams(outcome)}`);

/**
 * Sent whenever looking up or redeeming a ticket gives nothing, whatever the reason.
 */
const usedLink = () => resetOutcome({ success: 'false', message: 'This link has been used.' });

export default [
  {
    method: 'POST',
    path: '/identity/dbconnections/signup',
    answer({ body, collections }) {
      const sent = requireFields(body, 'email', 'password', 'connection');
      const email = String(sent.email).toLowerCase();
      const password = String(sent.password);
      if (!isStrongPassword(password)) {
        return json(400, { code: 'invalid_password', description: { rules: [passwordRules] } });
      }
      // The pattern wants one @ with text on both sides and no blanks: `a@b` passes, `a@b@c` does
      // not. A malformed address and a taken one get the same reply.
      if (!/^[^@\s]+@[^@\s]+$/.test(email) || findAccount(collections, email)) {
        return json(400, { code: 'invalid_signup', description: 'Invalid sign up' });
      }
      const userId = `user-${randomUUID()}`;
      collections.accounts.push(
        newAccount(userId, email, { emailVerified: false, passwordHash: hashPassword(password) }),
      );
      return { _id: userId, email };
    },
  },
  {
    method: 'POST',
    path: '/identity/dbconnections/change_password',
    answer({ body, collections }) {
      const account = findAccount(collections, requireFields(body, 'email', 'connection').email);
      // Accounts of other connections get no ticket and no mail, but the same reply.
      if (account?.connection === passwordConnection) {
        const ticket = issueTicket(collections, { kind: 'passwordReset', userId: account.userId });
        const url = `${resetPath}?ticket=${ticket}`;
        collections.mails.push({ to: account.email, subject: 'Reset your password', url });
      }
      // The reply is the same for every address, so that it does not reveal who has an account.
      return bytes('If the account exists, a mail is on its way.', 'text/plain');
    },
  },
  {
    method: 'GET',
    path: resetPath,
    // Uses `findTicket` and not `redeemTicket`, because the post of the form still has to redeem
    // the ticket.
    answer: ({ query, collections }) =>
      findTicket(collections, 'passwordReset', query.get('ticket'))
        ? passwordForm(200)
        : usedLink(),
  },
  {
    method: 'POST',
    path: resetPath,
    answer({ query, body, collections }) {
      const password = new URLSearchParams(String(body)).get('password') ?? '';
      // Checked before the ticket is redeemed, so that after a weak password the same link still
      // works for another try.
      if (!isStrongPassword(password)) return passwordForm(400);
      const account = redeemTicket(collections, 'passwordReset', query.get('ticket'))?.account;
      if (!account) return usedLink();
      account.passwordHash = hashPassword(password);
      const message = 'You can now log in with your new password.';
      return resetOutcome({ success: 'true', message, email: account.email });
    },
  },
  {
    method: 'GET',
    path: '/identity/mail',
    answer({ collections: { mails, invitations } }) {
      const sent = mails.map(({ to, subject, url }) => `${escapeHtml(to)}: ${link(url, subject)}`);
      // Invitations without a short code drop out, as `flatMap` adds nothing for an empty array.
      const invited = invitations.flatMap(({ shortCode, organizationName }) =>
        shortCode ? link(`/shortCode/${shortCode}`, `Join ${organizationName}`) : [],
      );
      // `reverse` changes its array in place. Here that is the new array from `map`, so the stored
      // mails keep their order.
      return page(
        'Mailbox',
        `<h2>Mails, newest first</h2>${sent.length > 0 ? list(sent.reverse()) : '<p>None yet.</p>'}
        <h2>Invitations</h2>${list(invited)}`,
      );
    },
  },
] satisfies Route[];
