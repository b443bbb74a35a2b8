/*
 * Handles account requests, and of these only a consent leaves something behind, as a new entry in
 * collections.resources. The routes for devices pass the user id in the request to
 * requireOwnUserId, which compares it with the signed-in account. The other routes check the
 * request and answer with an empty record.
 */
import { randomUUID } from 'node:crypto';
import { requireAccount, requireFields } from '../checks';
import { type Call, Refusal, type Route } from '../route';
import type { Resource } from '../searchReply';

/**
 * The id comes from a body or a path, so it is unknown until compared. With "u1" signed in, "u2"
 * gets a 403, and so does a number, because the comparison is strict.
 */
function requireOwnUserId(call: Call, userId: unknown): void {
  if (requireAccount(call).userId !== userId) throw new Refusal(403, 'This is another account');
}

export default [
  {
    method: 'POST',
    path: '/api/v1/auth0/syncAttributes',
    answer(call) {
      requireAccount(call);
      requireFields(call.body, 'accessToken');
      return {};
    },
  },
  {
    method: 'POST',
    path: '/api/v1/device',
    answer(call) {
      const sent = requireFields(call.body, 'device_type', 'device_token', 'user_id');
      requireOwnUserId(call, sent.user_id);
      return {};
    },
  },
  {
    method: 'DELETE',
    path: '/api/v1/device/:id/byUser/:userId',
    answer(call) {
      requireOwnUserId(call, call.params.userId);
      return {};
    },
  },
  {
    method: 'POST',
    path: '/api/v1/consent',
    answer(call) {
      requireAccount(call);
      const sent = requireFields(call.body, 'resourceType', 'status', 'policy', 'consentingParty');
      // The new id stands after the spread, so it replaces any id in the body.
      const consent = { ...sent, id: randomUUID() } as Resource;
      call.collections.resources.push(consent);
      return consent;
    },
  },
  {
    method: 'POST',
    path: '/api/v1/organization/signup',
    answer(call) {
      requireAccount(call);
      // Setting up an organisation is a task of the administration app, which is not served here.
      return {};
    },
  },
] satisfies Route[];
