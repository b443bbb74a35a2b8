/*
 * Describes the requests that create, search and label procedure requests, one by one or in bulk.
 */
import { DateTime } from 'luxon';
import type { QueryParameters } from '../query';
import type { RequestDescription } from '../requests';
import { get, path, post } from './describeRequest';

export const procedureRequestApi = {
  post: (procedureRequest: object, query: QueryParameters = {}) =>
    post(path`v1/ProcedureRequest?${query}`, procedureRequest),
  search: (query: QueryParameters = {}) => get(path`v1/ProcedureRequest?${query}`),
  bulk: (body: object) => post('v1/ProcedureRequest/bulk', body),
  label: (id: string): RequestDescription => {
    // Gives a time with its offset, such as 2024-03-05T14:07:09+01:00. The fixed locale keeps the
    // device's language out of the format.
    const currentDate = DateTime.now().toFormat("yyyy-MM-dd'T'HH:mm:ssZZ", { locale: 'en' });
    return {
      ...get(path`v1/ProcedureRequest/${id}/generatelabel?${{ currentDate }}`),
      type: 'html',
    };
  },
};
