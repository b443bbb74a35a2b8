/*
 * Opens one edition of the app as a visitor without an account, as a newcomer and as a member, and
 * lets `visitAll` walk through the list of visits for each. The tests start on /menu with the same
 * locale and province. The member's test also stores the state from `usedDevice` and turns on a
 * feature, so that the screens for results and vaccines have something to show.
 */
import { describe } from 'vitest';
import { type Brand, selfCheckConstants } from '../../backend/appConstants';
import { appConfig } from '../../backend/data/appConfig';
import { adverseEventTags } from '../../backend/data/selfCheck/adverseEvents';
import { assessmentTags } from '../../backend/data/selfCheck/selfAssessmentModules';
import { statusTags } from '../../backend/data/selfCheck/statusCheckIn';
import type { Locale } from '../../backend/data/text';
import {
  sampleCheckIns,
  trackerHistory,
  trackerStateFile,
} from '../../backend/data/trackerHistory';
import { openApp, test } from '../support/journey';
import { visitAll } from './visitAll';
import { inviteeVisits, memberVisits, signedOutVisits } from './visits';

const province = 'VM-EV';

/** Stored state of a device that has a result for each screen that shows one. */
function usedDevice(locale: Locale) {
  // The last tag counts the sample check-ins, so it stays in step with the history stored beside
  // it: with 5 samples it would end in `total:5`.
  const audience = [
    'everyone',
    assessmentTags.getTested,
    statusTags.green,
    adverseEventTags.mild,
    'vaccine:screening:tier1',
    `action.${selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID}.completed.total:${sampleCheckIns.length}`,
  ];
  const { responseIndex } = trackerHistory(sampleCheckIns, locale);
  const { 'query-cache': cache } = trackerStateFile(sampleCheckIns, locale).appStorage;
  return {
    state: { audience, responseIndex, lastSelfCheckDateTime: new Date().toISOString() },
    appStorage: { 'query-cache': cache },
  };
}

/**
 * Defines the tests for one edition. Each edition has its own test file, so that they run in
 * parallel.
 */
export function testEveryRoute(brand: Brand, locale: Locale): void {
  describe(`in the edition ${brand}`, () => {
    test.override({ brand });

    test('the routes that need no account open without faults', async ({ page }) => {
      await openApp(page, '/menu', { locale, province });
      await visitAll(page, signedOutVisits);
    });

    test('an invitee’s routes open without faults', async ({ page }) => {
      await openApp(page, '/menu', { locale, province, account: 'newcomer' });
      await visitAll(page, inviteeVisits);
    });

    // The member's list has more than forty visits, each with its own waits and checks, hence the
    // limit of five minutes.
    test('a member’s routes open without faults', { timeout: 300_000 }, async ({
      page,
      backend,
    }) => {
      // Without the feature `vaccinesPOC` the vaccine routes would only redirect to /home.
      backend.data({
        appConfig: { features: { ...appConfig(brand).features, vaccinesPOC: true } },
      });
      await openApp(page, '/menu', { locale, province, account: 'member', ...usedDevice(locale) });
      await visitAll(page, memberVisits);
    });
  });
}
