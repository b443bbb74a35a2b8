/*
 * Renders a small HTML label for printing, for one stored order. The order has to belong to a
 * patient of the caller's account, which is checked by comparing references.
 */
import { ProcedureRequest, type RawProcedureRequest } from '@/fhir';
import { requireAccount, requireFound, requireQuery } from '../checks';
import { patientsOf, wrapPatient } from '../profileOf';
import { escapeHtml, html } from '../reply';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/api/v1/ProcedureRequest/:id/generatelabel',
    answer(call) {
      const { params, query, collections } = call;
      const patients = patientsOf(requireAccount(call), collections).map(wrapPatient);
      const stored = collections.resources.find(
        ({ resourceType, id }) =>
          resourceType === ProcedureRequest.resourceType && id === params.id,
      );
      const order = new ProcedureRequest(requireFound(stored) as RawProcedureRequest);
      // An order for somebody else's patient ends in the same refusal as an order that does not
      // exist.
      const patient = requireFound(
        patients.find(({ reference }) => reference === order.subject?.reference),
      );
      const lines = [patient.display, order.requisitionOrderId, requireQuery(query, 'currentDate')];
      // Every value is escaped, as the date comes straight from the query. A missing value leaves
      // an empty paragraph.
      return html(`<!doctype html>
<title>Specimen label</title>
<style>@page { size: 57mm 32mm; margin: 3mm } p { margin: 0; font: 10pt monospace }</style>
${lines.map((line) => `<p>${escapeHtml(line ?? '')}</p>`).join('\n')}`);
    },
  },
] satisfies Route[];
