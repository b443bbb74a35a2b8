/*
 * Gathers the English texts of the home screen and merges them into one flat catalogue that
 * components read by key. The local groups only divide a long list: their names stay private,
 * because the exported object spreads them together with two imported groups. A later spread
 * replaces an earlier one, so a key repeated in two groups silently hides the earlier text. The
 * object is built once when the module loads. Formatting happens in the components, where
 * react-intl looks up a translation by id and falls back on defaultMessage, so changing an id
 * detaches the text from its translations.
 */
import { defineMessages } from 'react-intl';
import { trackerCardMessages } from '@/selfcheck/status';
import { introductionCarouselMessages } from '@/shell/widgets';

/**
 * Slide numbers in these keys do not give the order on screen. introductionSlides() shows
 * assessYourRisk or shareRiskStatus first, carouselSlideThreeTitle second and
 * carouselSlideOneTitle third. Several entries are alternatives for one place: with isDoveruzUdu
 * set, the first slide takes shareRiskStatus and understandRiskStatus instead of assessYourRisk
 * and checkYourSymptoms. The key carouselTitle, which OnboardingCarousel uses, is not defined here
 * but comes in with a spread of an imported group. In the native app turnOnNotifications takes its
 * place as the label.
 */
const introductionMessages = defineMessages({
  assessYourRisk: {
    id: 'omv.containers.home.assessYourRisk',
    defaultMessage: 'Assess your risk',
  },
  checkYourSymptoms: {
    id: 'omv.containers.home.checkYourSymptoms',
    defaultMessage: 'Check your symptoms at any time and learn about next steps',
  },
  carouselSlideOneTitle: {
    id: 'omv.containers.home.carouselSlideOneTitle',
    defaultMessage: 'Stay informed',
  },
  carouselSlideOneImageAlt: {
    id: 'omv.containers.home.messages.carouselSlideOneImageAlt',
    defaultMessage: 'Person using this app to stay informed',
  },
  receiveUpdates: {
    id: 'omv.containers.home.receiveUpdates',
    defaultMessage: 'Receive the latest updates from your government and trusted sources',
  },
  notificationsRecommended: {
    id: 'omv.containers.home.notificationsRecommended',
    defaultMessage: 'Notifications are recommended',
    description: 'Help text to encourage users to turn on notifications',
  },
  updatePreferencesSettings: {
    id: 'omv.containers.home.updatePreferencesSettings',
    defaultMessage: 'You can update your preferences at any time in your settings.',
    description:
      'Help text to direct users to where they can update notification preferences in the future',
  },
  carouselSlideTwoImageAlt: {
    id: 'omv.containers.home.messages.carouselSlideTwoImageAlt',
    defaultMessage: 'Person using app to assess their COVID-19 risk',
  },
  carouselSlideThreeTitle: {
    id: 'omv.containers.home.carouselSlideThreeTitle',
    defaultMessage: 'Know what to do',
  },
  carouselSlideThreeImageAlt: {
    id: 'omv.containers.home.messages.carouselSlideThreeImageAlt',
    defaultMessage: 'Person who has learned from this app',
  },
  learnNextSteps: {
    id: 'omv.containers.home.learnNextSteps',
    defaultMessage: 'Learn about next steps and read up-to-date resources about COVID-19',
  },
  readUpdatedResources: {
    id: 'omv.containers.home.readUpdatedResources',
    defaultMessage: 'Read up-to-date resources about COVID-19, self-isolation and more',
  },
  shareRiskStatus: {
    id: 'omv.containers.home.shareRiskStatus',
    defaultMessage: 'Get and share your COVID-19 risk status',
  },
  understandRiskStatus: {
    id: 'omv.containers.home.understandRiskStatus',
    defaultMessage: 'Understand if you can go about your community without putting others at risk',
  },
  turnOnNotifications: {
    id: 'omv.containers.home.turnOnNotifications',
    defaultMessage: 'Turn on notifications',
    description: 'Text on button that will turn on push notifications',
  },
});

/**
 * Entries with {title} are ICU templates and need a title value when they are formatted. With the
 * title Wash hands, archiveNotificationMessage gives "Wash hands" moved to archive tab, because
 * double quotes are ordinary characters in ICU syntax. The unread state is a whole sentence of its
 * own in unreadItem and item, so translators can place the word where their language needs it. The
 * priorityIcon entries share their English words with priorityUrgent and priorityCritical but have
 * ids of their own, so each can be translated separately. HomeFeedCard uses the ones without Icon.
 */
const cardMessages = defineMessages({
  homeCardArchiveImageAlt: {
    id: 'omv.containers.home.messsages.homeCardArchiveImageAlt',
    defaultMessage: 'move task to archive',
  },
  homeCardUnarchiveImageAlt: {
    id: 'omv.containers.home.messsages.homeCardUnarchiveImageAlt',
    defaultMessage: 'unarchive task',
  },
  priorityIconCritical: {
    id: 'omv.containers.home.priorityIconCritical',
    defaultMessage: 'Critical',
    description: 'Highest priority for feed item',
  },
  priorityIconUrgent: {
    id: 'omv.containers.home.priorityIconUrgent',
    defaultMessage: 'Urgent',
    description: 'Second highest priority for feed item',
  },
  priorityNormal: {
    id: 'omv.containers.home.card.priorityNormal',
    defaultMessage: 'Normal',
  },
  priorityUrgent: {
    id: 'omv.containers.home.card.priorityUrgent',
    defaultMessage: 'Urgent',
  },
  priorityCritical: {
    id: 'omv.containers.home.card.priorityCritical',
    defaultMessage: 'Critical',
  },
  feedItemCompleted: {
    id: 'omv.containers.home.feedItemCompleted',
    defaultMessage: 'Completed',
    description: 'Indicates that a feed item has been acted upon',
  },
  unreadItem: { id: 'omv.containers.home.unreadItem', defaultMessage: '{title}, unread' },
  item: { id: 'omv.containers.home.item', defaultMessage: '{title}, read' },
  newArchiveMessage: {
    id: 'omv.containers.home.newArchiveMessage',
    defaultMessage: 'Move {title} to archive tab',
  },
  newUnarchiveMessage: {
    id: 'omv.containers.home.newUnarchiveMessage',
    defaultMessage: 'Move {title} to active tab',
  },
  archiveNotificationMessage: {
    id: 'omv.containers.home.archiveNotificationMessage',
    defaultMessage: '"{title}" moved to archive tab.',
  },
  unarchiveNotificationMessage: {
    id: 'omv.containers.home.unarchiveNotificationMessage',
    defaultMessage: '"{title}" moved to active tab.',
  },
  newItemAdded: {
    id: 'omv.containers.home.newItemAdded',
    defaultMessage: 'New item added to bottom of list.',
  },
  newResourceAdded: {
    id: 'omv.containers.home.newResourceAdded',
    defaultMessage: 'New resource added to bottom of list.',
  },
});

/**
 * The count texts choose a word by the plural rules of the locale. In English a count of 1 gives
 * "1 item available", while 0 and 2 both take the other branch and give "0 items available" and "2
 * items available". The other branch must stay in each translation, since ICU requires it.
 * Apostrophes here are typographic: a straight one directly before a brace would start quoted text
 * and stop the placeholder from being filled. Items and resources have parallel sets of texts, so
 * a change to one usually concerns its twin.
 */
const feedMessages = defineMessages({
  homeFeedDescription: {
    id: 'omv.containers.home.homeFeedDescription',
    defaultMessage: 'Home feed',
  },
  tabLabelHistory: { id: 'omv.containers.home.tabLabelHistory', defaultMessage: 'History' },
  tabLabelArchive: {
    id: 'omv.containers.home.tabLabelArchive',
    defaultMessage: 'Archive',
    description: 'Noun. A collection of previously completed tasks',
  },
  tabLabelActive: { id: 'omv.containers.home.tabLabelActive', defaultMessage: 'Active' },
  tabLabelNew: { id: 'omv.containers.home.tabLabelNew', defaultMessage: 'New' },

  yourItemsTitle: { id: 'omv.containers.home.yourItemsTitle', defaultMessage: 'Your items' },
  yourItemsEmptyActiveText: {
    id: 'omv.containers.home.yourItemsEmptyActiveText',
    defaultMessage: 'You’re all caught up. Check back later for new items.',
  },
  yourItemsEmptyArchiveText: {
    id: 'omv.containers.home.yourItemsEmptyArchiveText',
    defaultMessage: 'No items available. Your archived items will appear here.',
  },
  yourItemsSeeAllActiveLabel: {
    id: 'omv.containers.home.yourItemsSeeAllActiveLabel',
    defaultMessage: 'See all active items',
  },
  yourItemsAvailableCount: {
    id: 'omv.containers.home.yourItemsAvailableCount',
    defaultMessage: '{count} {count, plural, one {item} other {items}} available',
  },
  yourItemsArchivedCount: {
    id: 'omv.containers.home.yourItemsArchivedCount',
    defaultMessage: '{count} archived {count, plural, one {item} other {items}}',
  },

  suggestedResourcesTitle: {
    id: 'omv.containers.home.suggestedResourcesTitle',
    defaultMessage: 'Suggested resources',
  },
  suggestedResourcesEmptyActiveText: {
    id: 'omv.containers.home.suggestedResourcesEmptyActiveText',
    defaultMessage: 'You’re all caught up. Check back later for new resources.',
  },
  suggestedResourcesEmptyArchiveText: {
    id: 'omv.containers.home.suggestedResourcesEmptyArchiveText',
    defaultMessage: 'No resources available. Your archived resources will appear here.',
  },
  suggestedResourcesSeeAllActiveLabel: {
    id: 'omv.containers.home.suggestedResourcesSeeAllActiveLabel',
    defaultMessage: 'See all suggested resources',
  },
  suggestedResourcesAvailableCount: {
    id: 'omv.containers.home.suggestedResourcesAvailableCount',
    defaultMessage: '{count} {count, plural, one {resource} other {resources}} available',
  },
  suggestedResourcesArchivedCount: {
    id: 'omv.containers.home.suggestedResourcesArchivedCount',
    defaultMessage: '{count} archived {count, plural, one {resource} other {resources}}',
  },
});

/**
 * These texts have no placeholders and can be shown without values. LegacyCheckInCard takes
 * vaccineInfoDescription and vaccinesLearnMore for its vaccine card. The ids and default texts are
 * written as plain literals, as in the groups above, because defineMessages returns its argument
 * unchanged and serves mainly as a mark by which the FormatJS tools find messages in the source.
 * An id put together at run time would escape that extraction.
 */
const invitationMessages = defineMessages({
  velmoraCovidTitle: {
    id: 'omv.containers.home.velmoraCovidTitle',
    defaultMessage: 'Velmora COVID-19',
  },
  vaccineInfoDescription: {
    id: 'omv.containers.home.vaccineInfoDescription',
    defaultMessage: 'Interested in COVID-19 vaccines? Find all the latest information here.',
  },
  vaccinesLearnMore: {
    id: 'omv.containers.home.vaccinesLearnMore',
    defaultMessage: 'Learn more about vaccines',
  },
  locationCheckInTitle: {
    id: 'omv.containers.home.locationCheckInTitle',
    defaultMessage: 'Learn what businesses are doing to help keep you safe',
  },
  locationCheckInDescription: {
    id: 'omv.containers.home.locationCheckInDescription',
    defaultMessage: 'View a business’s COVID-19 Safety Plan by scanning their QR code.',
  },
  locationCheckInButton: {
    id: 'omv.containers.home.locationCheckInButton',
    defaultMessage: 'Scan QR Code',
  },
  disclaimer: { id: 'omv.containers.home.disclaimer', defaultMessage: 'Disclaimer' },
  learnMore: { id: 'omv.containers.home.learnMore', defaultMessage: 'Learn More' },
});

/** Texts of the home screen, including those of cards that other screens show as well. */
export const homeMessages = {
  ...introductionCarouselMessages,
  ...introductionMessages,
  ...cardMessages,
  ...feedMessages,
  ...invitationMessages,
  ...trackerCardMessages,
};
