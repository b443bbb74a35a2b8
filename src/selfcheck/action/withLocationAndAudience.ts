/*
 * Builds the version of a questionnaire response that is reported, with the location and the
 * audience attached as two extensions. The location comes from the store, the audience from the
 * caller.
 */
import type { RootState } from '@/core/store';
import { Extension, type RawQuestionnaireResponse, RESPONSE_AUDIENCE_EXT_URL } from '@/fhir';
import { type Audience, selectGeolocation, selectPostalCode } from '@/state';

/** Returns a copy of the response for reporting; the cached one holds only the answers. */
export function withLocationAndAudience(
  response: RawQuestionnaireResponse,
  root: RootState,
  audience: Audience,
): RawQuestionnaireResponse {
  const postalCode = selectPostalCode(root);
  // The array is copied too, because the spread alone would share it with the cached response.
  const report = { ...response, extension: [...(response.extension ?? [])] };
  Extension.setExtension(report, {
    url: 'com.solvanehealth.extensions.device.location',
    valueObject: {
      postalCodes: postalCode ? [postalCode] : [],
      geolocation: selectGeolocation(root),
    },
  });
  return Extension.setExtension(report, {
    url: RESPONSE_AUDIENCE_EXT_URL,
    valueObject: { audience },
  });
}
