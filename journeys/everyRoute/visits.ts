/*
 * Lists the URLs that the route tests open, grouped by the account they need, with the path at
 * which a redirect should end. The visits of a list run one after the other in the same app, so
 * their order matters: a `leave` step can create what the next visit shows. Ids and tokens in the
 * URLs are taken from the backend's sample data when the module loads.
 */
import type { Page } from 'playwright-core';
import { selfCheckConstants, TokenPayloadTypes } from '@/vocabulary';
import { feedItems } from '../../backend/data/feedItems';
import { invitations } from '../../backend/data/invitations';
import { invitationToken } from '../../backend/identity/linkTokens';

/**
 * A query in `url` is opened with it, but `visitAll` leaves it out when it compares paths.
 */
export type Visit = {
  url: string;
  /** The path to which the route must redirect. Without it, the path must stay the same. */
  leadsTo?: RegExp;
  /** Runs after the checks, and prepares a later visit. */
  leave?: (page: Page) => Promise<void>;
};

const update = feedItems('VELMORA').find(({ guid }) => guid === 'update-breathing');
const [token] = invitations.map(invitationToken);
/**
 * Signed out, this link leads to the consent page. The invitee's visits continue it with /confirm
 * and /update.
 */
const invitation = `/token/${token}/${TokenPayloadTypes.trelVoInviteIndividual}`;

/**
 * `visitAll` expects one not-found picture at this URL and none at the others.
 */
export const unknownUrl = '/nowhere';

const at = (...urls: string[]): Visit[] => urls.map((url) => ({ url }));

export const signedOutVisits: Visit[] = [
  ...at(
    '/',
    '/login',
    '/registration/consent',
    '/sessionExpired',
    '/resetpassword',
    '/verificationConfirmation',
    unknownUrl,
  ),
  { url: '/shortCode/join-harbour', leadsTo: /^\/registration\/consent$/ },
  { url: `/token/${token}`, leadsTo: /^\/registration\/consent$/ },
  { url: invitation, leadsTo: /^\/registration\/consent$/ },
];

export const memberVisits: Visit[] = [
  ...at(
    '/home',
    '/menu',
    '/notifications',
    '/stats',
    '/updates',
    `/updates/${update?.id}`,
    '/resource/clean-hands',
    '/resources/breathing',
    '/tracker/resources/stay-home',
    '/r/composition/symptoms',
    '/search?type=updates',
    '/search/results?type=resources',
    '/kindness',
    '/kindness/add',
    '/kindness/add/result',
    '/selfcheck',
    '/selfcheck/selfAssessment',
    '/selfcheck/shareLocation',
    '/selfcheck/symptomTracker',
    '/selfcheck/postalCode',
    '/selfcheck/history',
    '/selfcheck/share',
    '/recommendation',
    '/thankYou',
    '/tracker/complete',
    '/tracker/reminder',
    '/yourstatus',
    '/yourstatus/moredetails',
    '/yourstatus/testresults?organizationId=northgate-mining&patientId=member-northgate',
    '/settings',
    '/settings/share',
    '/settings/location',
    '/settings/registrationCodes',
    '/settings/registrationCodes/northgate-mining',
    '/vaccines',
    '/vaccines/faq',
    '/vaccines/regionalInfo',
    '/vaccines/screeningResult',
    '/vaccines/adverseEventsResult',
    '/vaccines/appointments',
    '/vaccines/appointments/locations?postalCode=G1A%201A1',
    '/vaccines/appointments/location/clinic-1',
  ),
  { url: '/resources', leadsTo: /^\/resources?\/library-/ },
  {
    url: selfCheckConstants.HEALTH_PROFILE_LINK,
    // Submits the form with its first radio checked, so that the profile visited next has an
    // answer to show. The pattern covers English and French labels.
    async leave(page) {
      await page.getByRole('radio').first().check();
      await page.getByRole('button', { name: /^(Submit|Soumettre|Envoyer)$/ }).click();
      await page.waitForURL(({ pathname }) => pathname === '/thankYou');
    },
  },
  { url: '/selfcheck/yourprofile' },
];

/** For somebody who is signed in and not yet in the inviting organisation. */
export const inviteeVisits: Visit[] = [
  {
    url: `${invitation}/confirm`,
    // Accepting the invitation leads to the page that is visited next. The pattern matches both
    // "Confirm" and "Confirmer".
    async leave(page) {
      await page.getByRole('button', { name: /^Confirm/ }).click();
      await page.waitForURL(({ pathname }) => pathname.endsWith('/update'));
    },
  },
  { url: `${invitation}/update` },
];
