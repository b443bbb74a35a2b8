import Checkbox from '@mui/material/Checkbox';
import FormControlLabel from '@mui/material/FormControlLabel';
import { SnackbarProvider } from 'notistack';
import { useState } from 'react';
import { Observation, Patient, ProcedureRequest, type RawCodeableConcept } from '@/fhir';
import { LabOrderTable } from '@/selfcheck/laboratory';
import { Heading2 } from '@/ui';

const { vscB2bObserved, vscB2bUnobserved } = ProcedureRequest.ProcedureRequestCategory;

const patient = new Patient({ id: 'robin', name: [{ given: ['Robin'], family: 'Marchand' }] });
/**
 * Months count from 0 in JavaScript, so 2 is March. The hour is local time, and `toISOString`
 * converts it to UTC.
 */
const inMarch = (day: number, hour = 14) => new Date(2021, 2, day, hour).toISOString();

/**
 * The day supplies the identifiers: `order(14, …)` has the id `14`, the requisition `NG-4014` and
 * the PDF reference `DocumentReference/order-14`. A cancelled order gets no PDF reference.
 */
function order(day: number, status: string, category?: RawCodeableConcept) {
  const request = new ProcedureRequest({
    id: String(day),
    status,
    occurrenceDateTime: inMarch(day),
  });
  request.requisitionOrderId = `NG-40${day}`;
  if (category) request.category = category;
  if (status !== 'cancelled')
    request.requisitionOrderPDFRef = { reference: `DocumentReference/order-${day}` };
  return request;
}

/**
 * `basedOn` must name the id of an order. `result(16, 15, …)` belongs to order 16, is issued on
 * March 16 and takes effect on March 17 at 15:00 local time.
 */
const result = (day: number, hour: number, code: string, status: string, valueString: string) =>
  new Observation({
    id: `${day}-${hour}`,
    status,
    basedOn: [{ reference: `ProcedureRequest/${day}` }],
    interpretation: { coding: [{ code }] },
    issued: inMarch(day),
    effectiveDateTime: inMarch(day + 1, hour),
    meta: { lastUpdated: inMarch(day + 1, hour) },
    valueString,
  });

const orders = [
  order(12, 'cancelled'),
  order(14, 'completed', vscB2bUnobserved),
  order(16, 'completed', vscB2bObserved),
  order(18, 'completed'),
  order(20, 'completed'),
  order(22, 'draft'),
];

/**
 * Order 16 has two results, a negative one and a later amended positive one. Orders 12 and 22 have
 * none.
 */
const results = [
  result(14, 9, 'IND', 'final', 'Too little material'),
  result(16, 9, 'NEG', 'final', 'Not detected'),
  result(16, 15, 'POS', 'amended', 'Detected'),
  result(18, 9, 'INV', 'final', 'Control failed'),
  result(20, 9, 'NEG', 'preliminary', 'Not detected'),
];

const samplePdf = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 612 792]>>endobj
trailer<</Root 1 0 R>>`;

/**
 * The keys must match those of the `switches` state, because the cast further down hides a
 * mismatch from the type checker.
 */
const switchLabels = {
  showsTestType: 'Laboratory tests are on',
  offersLabels: 'Labels are on (dunmireLabels)',
  labelsFail: 'The label service fails',
};

export default function Laboratory() {
  const [switches, setSwitches] = useState({
    showsTestType: true,
    offersLabels: true,
    labelsFail: false,
  });
  const { labelsFail, ...features } = switches;
  // These functions replace requests to the back end, since nobody is signed in on this page.
  const requests = {
    fetchPdf: async () => new Blob([samplePdf], { type: 'application/pdf' }),
    async fetchLabelHtml(orderId: string) {
      if (labelsFail) throw new Error('The label service is unavailable');
      return `<h1>Robin Marchand</h1><p>Order NG-40${orderId}</p>`;
    },
  };
  return (
    <section aria-labelledby="laboratory">
      <Heading2 id="laboratory" text="Laboratory orders" />
      {Object.entries(switchLabels).map(([name, label]) => (
        <FormControlLabel
          key={name}
          label={label}
          control={<Checkbox />}
          checked={switches[name as keyof typeof switches]}
          onChange={(_, isOn) => setSwitches({ ...switches, [name]: isOn })}
        />
      ))}
      <SnackbarProvider>
        <LabOrderTable
          {...features}
          patient={patient}
          procedureRequests={orders}
          testResults={results}
          requests={requests}
        />
      </SnackbarProvider>
    </section>
  );
}
