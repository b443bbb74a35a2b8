import { afterEach, expect, test, vi } from 'vitest';
import { runtimeConfig } from '../settings';
import {
  alertApi,
  carePlanApi,
  consentApi,
  documentReferenceApi,
  documentReferenceEndpoints,
  planDefinitionApi,
  procedureRequestApi,
  registrationCodeApi,
  shortCodeApi,
  taskSummaryUrl,
} from '.';

Object.assign(runtimeConfig.settings, {
  API_ENDPOINT: 'https://api.test',
  CLOUD_API_ENDPOINT: 'https://cloud.test',
});

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [carePlanApi.search({}), 'v1/careplan?'],
  [carePlanApi.notify('c1'), 'v1/careplan/c1/$notify'],
  [shortCodeApi.get('../user/my?'), 'v1/shortcode/..%2Fuser%2Fmy%3F'],
  [
    registrationCodeApi.verifyShortName('a&b'),
    'v1/RegistrationCode/shortName/check?shortName=a%26b',
  ],
  [
    consentApi.checkConsented(undefined, undefined, [], 'Organization/o'),
    'v2/consent/consented?organization=Organization%2Fo',
  ],
  [
    consentApi.checkConsented('x', 'y', [{ uri: 'b' }, { uri: 'a' }], 'o'),
    'v2/consent/consented?consentingParty=x&organization=o&patient=y&policyUri=b&policyUri=a',
  ],
  [planDefinitionApi.getTemplate('flu'), 'v1/plandefinition/template/flu'],
  [planDefinitionApi.getTemplate('flu', 'child'), 'v1/plandefinition/template/flu/child'],
  [alertApi.getByRoles(['a', 'b']), 'https://cloud.test/api/v1/alert/roles?roles=a&roles=b'],
])('an endpoint builder encodes its arguments exactly once: $1', ({ endpoint }, expected) => {
  expect(endpoint).toBe(expected);
});

test('requests with a JSON body set a Content-Type header, uploads leave it to the browser', () => {
  const form = new FormData();
  expect(documentReferenceApi.upload(form)).toStrictEqual({
    method: 'POST',
    endpoint: '/v2/DocumentReference/upload',
    body: form,
  });
  expect(documentReferenceApi.patchById('d', [{ op: 'remove' }])).toStrictEqual({
    method: 'PATCH',
    endpoint: 'v2/DocumentReference/d',
    body: '[{"op":"remove"}]',
    headers: { 'Content-Type': 'application/json' },
  });
});

test('procedureRequestApi.label sends the local time with its UTC offset, without milliseconds', () => {
  vi.setSystemTime('2021-03-04T15:06:07.890Z');
  const stamp = new URL(
    procedureRequestApi.label('p').endpoint,
    'https://api.test',
  ).searchParams.get('currentDate');
  expect(stamp).toMatch(/:07[+-]\d\d:\d\d$/);
  expect(new Date(stamp ?? '').toISOString()).toBe('2021-03-04T15:06:07.000Z');
});

test('document and summary URLs are absolute and carry the download token', () => {
  const base = 'https://api.test/api/v2/DocumentReference/d/view/a%2Fb%23.png';
  expect(documentReferenceEndpoints.view('d', 'a/b#.png', 't')).toBe(`${base}?token=t`);
  expect(documentReferenceEndpoints.view('d', 'a/b#.png', 't', 'f')).toBe(
    `${base}?token=t&format=f`,
  );
  expect(taskSummaryUrl('t1', 't')).toMatch(
    /Task\/t1\/\$summary\?Content-Disposition=attachment&Content-Type=application%2Fpdf&timeZone=[^&]+&token=t$/,
  );
});
