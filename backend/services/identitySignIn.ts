/*
 * Signs people in, by password or by choosing a sample account, and hands out tokens in the manner
 * of an OAuth 2.0 server with PKCE. Both ways lead to a login ticket, which the authorize route
 * redeems. It then returns to the app with the tokens themselves or with a code, and the token
 * route exchanges that code if the verifier fits the challenge kept with it. The token route also
 * takes a password directly, without a ticket.
 */
import { createHash, randomUUID } from 'node:crypto';
import { requireFields, requireQuery } from '../checks';
import { type Account, passwordConnection, sampleAccounts } from '../data/accounts';
import { findAccount } from '../identity/findAccount';
import { clientId, issueIdToken } from '../identity/idToken';
import { link, list, page } from '../identity/page';
import { hasPassword } from '../identity/passwords';
import { issueTicket, redeemTicket } from '../identity/tickets';
import { json, redirect } from '../reply';
import type { Call, Route } from '../route';
import { publicJwk } from '../tokens';

/** The URL scheme that opens the native app: `APP_ID` of the settings script. */
const appScheme = 'example.velmora.companion:';
const googleConnection = 'google-oauth2';
const wrongCredentials = 'Wrong email or password.';

const denial = (error: string, description: string) =>
  json(403, { error, error_description: description });

const unknownReturnPage = () =>
  page('Unknown return address', '<p>This service only returns to the app.</p>', 400);

/**
 * A relative or malformed address fails `canParse` and counts as foreign. The app's scheme is
 * compared by protocol, because URLs with a custom scheme have no usable origin: theirs reads
 * `null`.
 */
function isAppUrl(url: string, { origin }: Call): boolean {
  if (!URL.canParse(url)) return false;
  const target = new URL(url);
  return target.origin === origin || target.protocol === appScheme;
}

/**
 * An unknown username and a wrong password both give undefined, so the callers can't tell them
 * apart in their replies.
 */
function accountWithPassword({ body, collections }: Call): Account | undefined {
  const { username, password = '' } = requireFields(body, 'username', 'realm');
  const account = findAccount(collections, username);
  return account && hasPassword(account, String(password)) ? account : undefined;
}

function tokensFor(account: Account, { origin }: Call, nonce?: string) {
  return {
    access_token: randomUUID(),
    id_token: issueIdToken(account, { origin, nonce }),
    token_type: 'Bearer',
  };
}

/** In the code flow the result is in the query of the URL, in the token flow in the fragment. */
function returnUrl({ query }: Call, result: Record<string, string>): string {
  // With the result `{ error: 'access_denied' }` and the state `7`, the code flow appends
  // `?error=access_denied&state=7`. Any other response type, or none, gives the same text after
  // `#`.
  const separator = query.get('response_type') === 'code' ? '?' : '#';
  const parameters = new URLSearchParams({ ...result, state: query.get('state') ?? '' });
  return `${query.get('redirect_uri')}${separator}${parameters}`;
}

/**
 * The token flow makes the tokens right away. The code flow issues only a ticket, which keeps the
 * nonce and the challenge until the token route exchanges the code, so the challenge is required
 * there.
 */
function grant(account: Account, call: Call): Record<string, string> {
  const { query, collections } = call;
  const nonce = query.get('nonce') ?? undefined;
  if (query.get('response_type') !== 'code') return tokensFor(account, call, nonce);
  const request = { nonce, challenge: requireQuery(query, 'code_challenge') };
  return { code: issueTicket(collections, { kind: 'code', userId: account.userId, request }) };
}

/** Stands in for Google's and the organisations' own sign-in pages. */
function accountChoice(call: Call) {
  const { query, collections } = call;
  const connection = requireQuery(query, 'connection');
  const isGoogle = connection === googleConnection;
  // For Google the page offers the accounts of the password connection; any other connection
  // offers its own accounts.
  const choices = Object.values(sampleAccounts)
    .filter((account) => account.connection === (isGoogle ? passwordConnection : connection))
    .map(({ userId, email }) => {
      // Each link repeats the whole query and adds a login ticket for its account. Following it
      // calls the authorize route again, which then finds the ticket and goes past this page.
      const chosen = new URLSearchParams(query);
      chosen.set('login_ticket', issueTicket(collections, { kind: 'login', userId }));
      return link(`?${chosen}`, email);
    });
  const refusal = { error: 'access_denied', error_description: 'The sign-in was refused.' };
  return page(
    `Sign in with ${isGoogle ? 'Google' : connection}`,
    `<p>Choose a sample account.</p>${list(choices)}${link(returnUrl(call, refusal), 'Refuse')}`,
  );
}

function redeemCode(call: Call) {
  const { code, code_verifier: verifier } = requireFields(call.body, 'code', 'code_verifier');
  const ticket = redeemTicket(call.collections, 'code', code);
  // The S256 method of PKCE: the challenge from the authorize request has to equal the base64url
  // form of the verifier's SHA-256 hash.
  const challenge = createHash('sha256').update(String(verifier)).digest('base64url');
  // Without a ticket the left side is undefined and can't equal the hash, so an unknown code and a
  // wrong verifier get the same denial.
  return ticket?.request?.challenge === challenge
    ? tokensFor(ticket.account, call, ticket.request.nonce)
    : denial('invalid_grant', 'Invalid authorization code.');
}

export default [
  {
    method: 'GET',
    path: '/identity/.well-known/jwks.json',
    answer: () => ({ keys: [publicJwk()] }),
  },
  {
    method: 'POST',
    path: '/identity/co/authenticate',
    answer(call) {
      const account = accountWithPassword(call);
      if (!account) return denial('access_denied', wrongCredentials);
      // The sign-in goes on with `login_ticket` alone; the other two values are random and are not
      // stored.
      return {
        login_ticket: issueTicket(call.collections, { kind: 'login', userId: account.userId }),
        co_id: randomUUID(),
        co_verifier: randomUUID(),
      };
    },
  },
  {
    method: 'GET',
    path: '/identity/authorize',
    answer(call) {
      const { query, collections } = call;
      // Has to be settled before anything goes to `redirect_uri`, refusals included. That is why a
      // failure shows a page here and does not redirect.
      const isApp =
        query.get('client_id') === clientId && isAppUrl(requireQuery(query, 'redirect_uri'), call);
      if (!isApp) return unknownReturnPage();
      if (!query.has('login_ticket')) return accountChoice(call);

      const ticket = redeemTicket(collections, 'login', query.get('login_ticket'));
      const used = { error: 'access_denied', error_description: 'This sign-in was used already.' };
      // A ticket that can't be redeemed still leads back to the app, which receives
      // `access_denied` as the result.
      return redirect(returnUrl(call, ticket ? grant(ticket.account, call) : used));
    },
  },
  {
    method: 'POST',
    path: '/identity/oauth/token',
    answer(call) {
      const { grant_type: grantType } = requireFields(call.body, 'grant_type', 'client_id');
      // Every other grant type is handled as a password sign-in and so needs `username` and
      // `realm`.
      if (grantType === 'authorization_code') return redeemCode(call);
      const account = accountWithPassword(call);
      return account ? tokensFor(account, call) : denial('invalid_grant', wrongCredentials);
    },
  },
  {
    method: 'GET',
    path: '/identity/v2/logout',
    answer(call) {
      const returnTo = call.query.get('returnTo');
      if (!returnTo) return page('Signed out', '<p>You may close this page.</p>');
      // `isAppUrl` has parsed the address already, so `new URL` can't throw here.
      return isAppUrl(returnTo, call) ? redirect(new URL(returnTo).href) : unknownReturnPage();
    },
  },
] satisfies Route[];
