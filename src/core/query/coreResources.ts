/*
 * Declares requests as documents that the resource factory makes once, when the module loads. Each
 * names a type and a path, whose placeholders in braces stand for the arguments of a call. Some
 * also pass a function that parses the reply, while the custom ones pass a list of field names.
 */
import type { RawComposition, RawDocumentReference, RawPatient, RawResource } from '@/fhir';
import { parseComposition } from './parseComposition';
import { parseDocument } from './parseDocument';
import { objectOf } from './parseReply';
import { resourceFactory } from './resourceFactory';

export const compositionResource = resourceFactory.makeQueryDocument<RawComposition>({
  type: 'Composition',
  path: 'v1/composition/{args.id}?{args.qs}',
  parseReply: objectOf(parseComposition),
});

export const documentReferenceResource = resourceFactory.makeQueryDocument<RawDocumentReference>({
  type: 'DocumentReference',
  path: 'v2/documentreference/{args.id}',
  parseReply: parseDocument,
});

export const patientSearchResource = resourceFactory.makeSearchQueryDocument<
  RawPatient,
  RawResource
>({ type: 'Patient', path: 'v1/patient' });

/**
 * The type argument does not exist at run time, so the factory learns the names "status" and
 * "data" only from the list.
 */
export const editProfileMutation = resourceFactory.makeCustomMutationDocument<{
  status: string;
  data: unknown;
}>(
  {
    type: 'EditProfile',
    path: 'v1/ombrivo/editOrganizationRegistration/{args.id}',
    method: 'PUT',
  },
  ['status', 'data'],
);

export const tokenVerifyResource = resourceFactory.makeCustomQueryDocument<{
  valid: boolean;
  data: unknown;
}>({ type: 'Token', path: '/v1/token/verify/{args.id}' }, ['valid', 'data']);

/**
 * Shares the type "Token" with the document above, so only the path and the field list tell the
 * two apart.
 */
export const tokenPublicPreferenceResource = resourceFactory.makeCustomQueryDocument<{
  theme: unknown;
  features: unknown;
  orgLogo: unknown;
}>({ type: 'Token', path: '/v1/token/{args.id}/publicPreference' }, [
  'theme',
  'features',
  'orgLogo',
]);

export const verifyUserResource = resourceFactory.makeCustomQueryDocument<{ message: string }>(
  { type: 'User', path: '/v1/auth0/verifyUser/{args.id}' },
  ['message'],
);
