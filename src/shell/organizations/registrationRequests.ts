/*
 * Verifies registration codes, lists their categories, and registers, edits or ends a user's
 * membership of an organisation on the server. All requests go through `send`, which turns a
 * failed request or a reply of the wrong shape into a `RegistrationError`, so that callers either
 * get data they can read or have to handle an exception. The two code lookups are sent as
 * anonymous requests and treat an invalid code as an ordinary answer, undefined, not as an error.
 */
import { arrayOf } from '@/core/query';
import { HttpMethod, type JsonRequest, requestJson, serviceUrl } from '@/core/requests';
import { pathSegment } from '@/core/safety';
import type { RawCodeableConcept, RawPatient } from '@/fhir';
import type { AppReference, OrganizationRegistration } from '@/state';
import { type Category, type CategoryReference, parseCategories } from './categories';

export type VerifiedCode = {
  code: string;
  organization: AppReference;
  /** Categories of every member who registers with this registration code. */
  defaultCategories: readonly CategoryReference[];
};

/** `status` is the HTTP status of a failed request, or undefined for a malformed reply. */
export class RegistrationError extends Error {
  readonly status?: number;

  constructor(message: string, status?: number) {
    super(message);
    this.status = status;
  }
}

/**
 * `hasShape` only has to return something truthy, so a check may end in the very string that it
 * looks for. Without a check any body passes, which suits `leaveOrganizationRequest`, where the
 * reply is ignored.
 */
async function send<Body>(
  path: string,
  request: JsonRequest,
  failure: string,
  hasShape: (body: Body | undefined) => unknown = () => true,
): Promise<Body> {
  const reply = await requestJson<Body>(serviceUrl('apiPilot', `v1/ombrivo/${path}`), request);
  if (!reply.ok) throw new RegistrationError(failure, reply.status);
  if (!hasShape(reply.body)) throw new RegistrationError(failure);
  return reply.body;
}

const parseReferences = arrayOf((item) => (typeof item.reference === 'string' ? item : undefined));

/** Resolves with undefined for an invalid code. */
export async function verifyCode(typedCode: string): Promise<VerifiedCode | undefined> {
  const { valid, data } = await send<{
    valid: boolean;
    /**
     * The shape check does not look at `category`, so its references stay `unknown` until
     * `parseReferences` has read them. If that gives undefined, `defaultCategories` becomes an
     * empty list and the code still counts as verified.
     */
    data: Omit<VerifiedCode, 'defaultCategories'> & { category?: { reference?: unknown } };
  }>(
    `registrationCode/${pathSegment(typedCode)}/verify`,
    { isAnonymous: true },
    'registrationCode verify fetch failed',
    (body) => body?.valid === false || (body?.data?.code && body.data.organization?.reference),
  );
  // Must come before `data` is read: a reply with `valid: false` passes the shape check even if it
  // has no `data`.
  if (!valid) return undefined;
  return {
    code: data.code,
    organization: data.organization,
    defaultCategories: (parseReferences(data.category?.reference) ?? []) as CategoryReference[],
  };
}

/** Resolves with undefined for an invalid code. */
export async function fetchCodeCategories(code: string): Promise<Category[] | undefined> {
  const { valid, results } = await send<{ valid: boolean; results: unknown }>(
    `registrationCode/${pathSegment(code)}/categories`,
    { isAnonymous: true },
    'registrationCode categories fetch failed',
    (body) => body?.valid === false || Array.isArray(body?.results),
  );
  // Compares with false because the shape check also accepts a reply that has a `results` array
  // but no `valid`. Such a reply counts as a valid code here.
  return valid === false ? undefined : (parseCategories(results) as Category[] | undefined);
}

export async function registerWithCode(body: {
  code: string;
  patient: RawPatient;
  occupation: RawCodeableConcept | null;
  device: string;
  selectedCategories: readonly CategoryReference[];
}): Promise<OrganizationRegistration> {
  const { data } = await send<{ data: OrganizationRegistration }>(
    'register',
    { method: HttpMethod.post, body },
    'Failed to register',
    (reply) => reply?.data?.patient?.reference && reply.data.organization?.reference,
  );
  // The shape check does not require `observations`, so a reply without them gets an empty array.
  return { ...data, observations: data.observations ?? [] };
}

/** Also resolves if the user has already left, for example on another device. */
export async function leaveOrganizationRequest(body: {
  patientReference?: string;
  organizationReference?: string;
}): Promise<void> {
  try {
    await send(
      'organization/leave',
      { method: HttpMethod.post, body, ignoresReplyBody: true },
      'Failed to Leave Organization',
    );
  } catch (error) {
    // Only a 404 counts as having left already. Any other error is thrown again, so the caller
    // must not assume that the user has left.
    if (!(error instanceof RegistrationError && error.status === 404)) throw error;
  }
}

export async function editRegistration(
  patientId: string,
  body: { categories: readonly CategoryReference[]; observations: readonly unknown[] },
): Promise<{ observations: unknown[] }> {
  const { data } = await send<{ data: { observations: unknown[] } }>(
    `editOrganizationRegistration/${pathSegment(patientId)}`,
    { method: HttpMethod.put, body },
    'registrationCode edit failed',
    (reply) => Array.isArray(reply?.data?.observations),
  );
  return data;
}
