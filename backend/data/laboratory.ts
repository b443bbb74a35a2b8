/*
 * Makes lab orders and results for one patient, with times counted back from the moment of the
 * call. `laboratoryRecords` calls `order` and `result` with a shared number, which ties each
 * result to its order.
 */
import { ProcedureRequest } from '@/fhir';
import type { Resource } from '../searchReply';

const subject = { reference: 'Patient/member-northgate' };
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/**
 * The keys double as the interpretation codes in `result`, so code and text always match.
 */
const valueStrings = { NEG: 'Not detected', POS: 'Detected', IND: 'Inconclusive' };

/**
 * `fields` is spread last and so replaces defaults: order 4104 becomes a draft, and 4105 gets its
 * own code.
 */
function order(number: number, ageInHours: number, fields: object = {}): Resource {
  const created = hoursAgo(ageInHours);
  const request = new ProcedureRequest({
    id: `order-${number}`,
    meta: { created, lastUpdated: created },
    status: 'completed',
    intent: 'order',
    code: ProcedureRequest.ProcedureRequestCode.rudir19,
    subject,
    occurrenceDateTime: created,
    ...fields,
  });
  request.requisitionOrderId = `NG-${number}`;
  return request.resource as Resource;
}

/**
 * The status is part of the id because order 4102 has three results: `result-4102-final`,
 * `result-4102-amended` and `result-4102-cancelled`. Two results with the same number and status
 * would share an id.
 */
function result(
  number: number,
  ageInHours: number,
  code: keyof typeof valueStrings,
  status = 'final',
): Resource {
  const reported = hoursAgo(ageInHours);
  return {
    resourceType: 'Observation',
    id: `result-${number}-${status}`,
    meta: { lastUpdated: reported },
    status,
    code: { coding: [{ code: 'PCR', display: 'PCR Test' }] },
    subject,
    basedOn: [{ reference: `ProcedureRequest/order-${number}` }],
    issued: hoursAgo(ageInHours + 20),
    effectiveDateTime: reported,
    interpretation: { coding: [{ code }] },
    valueString: valueStrings[code],
  };
}

/**
 * The sample member's tests at Northgate Mining, oldest first. The result of one was corrected a day
 * later, and then a further result was reported and cancelled.
 */
export const laboratoryRecords = (): Resource[] => [
  order(4101, 581),
  result(4101, 561, 'IND'),
  order(4102, 533),
  result(4102, 513, 'NEG'),
  result(4102, 489, 'POS', 'amended'),
  result(4102, 480, 'NEG', 'cancelled'),
  order(4103, 53),
  result(4103, 33, 'NEG'),
  order(4104, 5, { status: 'draft' }),
  order(4105, 2, { code: { coding: [{ code: 'AUDIO' }], text: 'Hearing test' } }),
];
