import { MAKER_ORGANIZATION } from '@/vocabulary';
import type { QueryParameters } from '../query';
import { get, path, post } from './describeRequest';

export const consentApi = {
  search: (query: QueryParameters = {}) => get(path`v1/consent?${query}`),
  checkConsented: (
    consentingParty?: string,
    patient?: string,
    policies: readonly { uri?: string }[] = [],
    organization: string = MAKER_ORGANIZATION.reference,
    status?: string,
  ) => {
    const policyUri = policies.flatMap(({ uri }) => uri ?? []);
    const query = { consentingParty, patient, organization, policyUri, status };
    return get(path`v2/consent/consented?${query}`);
  },
  post: (consent: object) => post('v1/consent', consent),
  postTrelvoOrgConsents: (body: object) => post('/v1/consent/trelVoOrganizationConsents', body),
};
