/*
 * Serves the tracker state of the sample check-ins, in the locale of the call, as a JSON file that
 * browsers download.
 */
import { sampleCheckIns, trackerStateFile } from '../data/trackerHistory';
import { bytes } from '../reply';
import type { Route } from '../route';

export default [
  {
    method: 'GET',
    path: '/website/samples/state.json',
    answer: ({ locale }) =>
      bytes(JSON.stringify(trackerStateFile(sampleCheckIns, locale)), 'application/json', {
        'content-disposition': 'attachment; filename="state.json"',
      }),
  },
] satisfies Route[];
