import { patientSearchResource, useResourceQuery } from '@/core/query';
import { getCFC, isCarnWellTestResult, Observation, Patient, ProcedureRequest } from '@/fhir';
import { resourcesOfType } from '@/shell/remoteData';
import { newestFirst } from './labTestResult';

const covidTestCode = getCFC(ProcedureRequest.ProcedureRequestCode.rudir19);

/** A member's COVID-19 test orders at one organisation, newest first, and all their results. */
export function useLabOrders(patientId?: string | null, organizationId?: string | null) {
  // Without the patient's id the search would return every Patient that the account may see.
  const skip = !patientId || !organizationId;
  const { data, loading, error, refetch } = useResourceQuery(patientSearchResource, {
    skip,
    fetchPolicy: 'cache-and-network',
    variables: {
      qs: {
        _id: patientId,
        _revinclude: ['ProcedureRequest:subject', 'Observation:carnwellTestResult'],
        managingOrganization: `Organization/${organizationId}`,
      },
    },
  });
  const search = skip ? undefined : data;
  const patient = search?.results[0];
  const orders = resourcesOfType(search?.related, ProcedureRequest.resourceType)
    .map((raw) => new ProcedureRequest(raw))
    .filter(({ code }) => getCFC(code) === covidTestCode);

  return {
    patient: patient && new Patient(patient),
    orders: newestFirst(orders, ({ created }) => created),
    results: resourcesOfType(search?.related, Observation.resourceType)
      .map((raw) => new Observation(raw))
      .filter(isCarnWellTestResult),
    /** False until the orders are loaded. An empty `orders` does not mean "no orders" then. */
    isKnown: skip || search !== undefined,
    loading,
    hasFailed: !loading && Boolean(error),
    refetch,
  };
}
