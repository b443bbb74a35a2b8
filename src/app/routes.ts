/*
 * Builds the ordered table that leads from a path to the code of its screen. `page` makes exact
 * entries, whereas `openPage` makes entries that also match longer paths, so among those the
 * longer path must come first: if `/kindness` stood before `/kindness/add`, it would take that
 * path too. The entry for `/` spreads a `page` entry and then overrides its `requires`, so it asks
 * for the language alone. The entry for `*` matches whatever is left and must stay last. Apart
 * from the page for unknown paths, screens are imported on demand, when their loader is called.
 */
import { nativeBridge } from '@/core/native';
import type { RouteEntry, StatusBarMode } from '@/core/routing';
import { NotFoundPage } from '@/shell/frame';
import { TokenPayloadTypes } from '@/vocabulary';

/**
 * Taken from `RouteEntry`, so that the helpers below follow a change of the router's type. Entries
 * hold a function instead of a promise, because a promise would start the import of every screen
 * as soon as this table is built.
 */
type LoadComponent = RouteEntry['loadComponent'];

/**
 * Wraps a component that is imported statically in the shape that `import()` resolves to, a module
 * with a `default` export. An unknown path therefore shows its page without another request for
 * code, even when the connection is lost.
 */
const notFound: LoadComponent = async () => ({ default: NotFoundPage });
/**
 * Shared by the four paths that end in the id of a resource, so a change here affects all of them.
 * `/resources` without an id has its own entry, which is exact and thus leaves `/resources/12` to
 * this loader.
 */
const libraryPage: LoadComponent = () => import('@/content/library/ResourceDetailScreen');

/** A route that asks for the language and the region first, if they are not chosen yet. */
const page = (
  path: string,
  loadComponent: LoadComponent,
  statusBarMode: StatusBarMode = 'DARK',
): RouteEntry => ({ path, exact: true, statusBarMode, loadComponent });

/**
 * A route that needs no settings. It also matches paths that continue after `path`, unless an
 * earlier entry of `routes` matches them.
 */
const openPage = (
  path: string,
  loadComponent: LoadComponent,
  statusBarMode: StatusBarMode = 'DARK',
): RouteEntry => ({ path, requires: [], statusBarMode, loadComponent });

/**
 * The last segment is a fixed word, not a parameter, so only tokens of this type match. Three
 * entries build on this path, and their order matters: a path that ends in `/confirm` matches the
 * entry for confirmation, the plain invitation and `/token/:token`, and the first of them wins.
 * Both longer forms must therefore precede the plain one, and all three must precede
 * `/token/:token`.
 */
const invitation = `/token/:token/${TokenPayloadTypes.trelVoInviteIndividual}`;

/** The route table of the app. The first entry that matches the path wins. */
export const routes: readonly RouteEntry[] = [
  {
    ...page('/', () => import('@/shell/welcome/WelcomeScreen')),
    requires: ['language'],
    hideLoading: nativeBridge.isNative,
  },
  page('/home', () => import('@/content/home/HomeScreen')),
  page('/updates/:id', () => import('@/content/updates/UpdateDetailScreen')),
  page('/updates', () => import('@/content/updates/UpdatesScreen')),
  page('/recommendation', () => import('@/selfcheck/recommendation/RecommendationScreen'), 'LIGHT'),
  page('/yourstatus', () => import('@/selfcheck/yourStatus/YourStatusScreen')),
  page('/yourstatus/moredetails', () => import('@/selfcheck/yourStatus/StatusDetailsScreen')),
  page('/yourstatus/testresults', () => import('@/selfcheck/laboratory/TestResultsScreen')),
  page('/selfcheck', () => import('@/selfcheck/hub/SelfCheckHubScreen')),
  page('/selfcheck/selfAssessment', () => import('@/selfcheck/entry/SelfAssessmentIntroScreen')),
  page('/selfcheck/shareLocation', () => import('@/selfcheck/entry/ShareLocationScreen')),
  page('/selfcheck/symptomTracker', () => import('@/selfcheck/entry/SymptomTrackerIntroScreen')),
  page('/selfcheck/postalCode', () => import('@/selfcheck/entry/PostalCodeScreen')),
  page('/selfcheck/history', () => import('@/selfcheck/history/SymptomHistoryScreen')),
  page('/selfcheck/share', () => import('@/selfcheck/yourStatus/ShareStatusScreen')),
  page(
    '/selfcheck/yourprofile',
    () => import('@/selfcheck/healthProfile/HealthProfileSummaryScreen'),
  ),
  page('/stats', () => import('@/stats/screen/StatsScreen')),
  page('/settings/share', () => import('@/shell/settingsScreens/ShareAppScreen')),
  page('/settings/location', () => import('@/shell/settingsScreens/LocationSettingsScreen')),
  page('/settings/registrationCodes', () => import('@/shell/verification/RegistrationCodesPage')),
  page('/settings/registrationCodes/:id', () => import('@/shell/organizations/OrganizationScreen')),
  page('/settings', () => import('@/shell/settingsScreens/SettingsScreen')),
  page('/resources', () => import('@/content/library/ResourcesRedirect'), 'LIGHT'),
  page('/resource/:id', libraryPage),
  page('/resources/:id', libraryPage),
  page('/tracker/resources/:id', libraryPage),
  page('/r/composition/:id', libraryPage),
  page('/action/:id', () => import('./ActionScreen')),
  page('/thankYou', () => import('@/selfcheck/tracker/HealthProfileThankYouScreen')),
  page('/tracker/complete', () => import('@/selfcheck/tracker/TrackerCompleteScreen'), 'LIGHT'),
  page('/tracker/reminder', () => import('@/selfcheck/tracker/TrackerReminderScreen'), 'LIGHT'),

  openPage('/search/results', () => import('@/content/search/SearchResultsScreen')),
  openPage('/search', () => import('@/content/search/SearchScreen')),
  openPage('/kindness/add/result', () => import('@/content/kindness/KindnessResultScreen')),
  openPage('/kindness/add', () => import('@/content/kindness/AddKindnessScreen')),
  openPage('/kindness', () => import('@/content/kindness/KindnessWallScreen')),
  openPage('/menu', () => import('@/shell/settingsScreens/MenuScreen')),
  openPage('/login', () => import('@/shell/signIn/LoginScreen')),
  openPage('/registration/consent', () => import('@/shell/signIn/RegistrationConsentScreen')),
  openPage('/sessionExpired', () => import('@/shell/signIn/SessionExpiredScreen')),
  openPage(
    '/verificationConfirmation',
    () => import('@/shell/verification/VerificationConfirmation'),
  ),
  openPage('/resetpassword', () => import('@/shell/signIn/ResetPasswordPage')),
  openPage('/shortCode/:code', () => import('@/shell/invitations/ShortCodePage')),
  openPage(
    `${invitation}/confirm`,
    () => import('@/shell/invitations/JoinOrganizationConfirmPage'),
  ),
  openPage(`${invitation}/update`, () => import('@/shell/invitations/JoinOrganizationUpdatePage')),
  openPage(invitation, () => import('@/shell/invitations/InviteIndividualPage')),
  openPage('/token/:token', () => import('@/shell/invitations/TokenPage')),
  openPage('/notifications', () => import('@/content/notifications/NotificationCentreScreen')),
  openPage('/vaccines/faq', () => import('@/stats/vaccines/faq/VaccineFaqScreen')),
  openPage('/vaccines/regionalInfo', () => import('@/stats/vaccines/regional/RegionalInfoScreen')),
  openPage(
    '/vaccines/screeningResult',
    () => import('@/stats/vaccines/results/ScreeningResultScreen'),
  ),
  openPage(
    '/vaccines/adverseEventsResult',
    () => import('@/stats/vaccines/results/AdverseEventsResultScreen'),
  ),
  openPage(
    '/vaccines/appointments/locations',
    () => import('@/stats/vaccines/clinics/ClinicFinderScreen'),
  ),
  openPage(
    '/vaccines/appointments/location/:id',
    () => import('@/stats/vaccines/clinics/ClinicDetailScreen'),
  ),
  openPage('/vaccines/appointments', () => import('@/stats/vaccines/clinics/AppointmentsScreen')),
  openPage('/vaccines', () => import('@/stats/vaccines/hub/VaccinesHubScreen')),
  openPage('*', notFound, 'LIGHT'),
];
