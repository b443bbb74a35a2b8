/*
 * Holds the texts of tours for the staff of an organization: two button labels, short explanations
 * of filters and pages, and a few titled announcements. As in the other message files, these are
 * only descriptors, which are formatted when a tour shows them. The explanations mark their key
 * words with bold tags, so the code that shows them has to supply a value for `b`. The labels, the
 * titles and `verified` have no tags and need no values.
 */
import { defineMessages } from 'react-intl';

/**
 * `tip` needs a value for `lineBreak` besides `b`, which separates the bold question from its
 * answer. Some texts belong together: `green`, `red` and `grey` explain the choices of
 * `filterByStatus`, and `negative`, `positive` and `pending` those of `filterByResult`. The two
 * colours that also occur in `checkInMessages` have their own ids and wording here, because they
 * tell staff about other people. A change to the meaning of a colour therefore has to be made in
 * both places and in the translations of both ids.
 */
export const staffTourMessages = defineMessages({
  gotIt: { id: 'app.containers.tour.templates.trelvo.gotIt', defaultMessage: 'Got it!' },
  skipTour: { id: 'app.containers.tour.templates.trelvo.skipTour', defaultMessage: 'Skip tour' },
  welcome: {
    id: 'app.containers.tour.templates.trelvo.welcome',
    defaultMessage: 'Welcome! This short tour shows you <b>where to find</b> what you need.',
  },
  filterByStatus: {
    id: 'app.containers.tour.templates.trelvo.filterByStatus',
    defaultMessage: 'Filter the list by <b>status</b>.',
  },
  green: {
    id: 'app.containers.tour.templates.trelvo.green',
    defaultMessage: '<b>Green</b>: cleared to come in.',
  },
  red: {
    id: 'app.containers.tour.templates.trelvo.red',
    defaultMessage: '<b>Red</b>: must stay home.',
  },
  grey: {
    id: 'app.containers.tour.templates.trelvo.grey',
    defaultMessage: '<b>Grey</b>: has not checked in today.',
  },
  filterByScreening: {
    id: 'app.containers.tour.templates.trelvo.filterByScreening',
    defaultMessage: 'Filter the list by the result of the <b>latest screening</b>.',
  },
  filterByResult: {
    id: 'app.containers.tour.templates.trelvo.filterByResult',
    defaultMessage: 'Filter the list by <b>test result</b>.',
  },
  negative: {
    id: 'app.containers.tour.templates.trelvo.negative',
    defaultMessage: '<b>Negative</b>: the test found no infection.',
  },
  positive: {
    id: 'app.containers.tour.templates.trelvo.positive',
    defaultMessage: '<b>Positive</b>: the person needs a follow-up.',
  },
  pending: {
    id: 'app.containers.tour.templates.trelvo.pending',
    defaultMessage: '<b>Pending</b>: the result has not arrived yet.',
  },
  pages: {
    id: 'app.containers.tour.templates.trelvo.pages',
    defaultMessage: 'This <b>menu</b> leads to all other pages.',
  },
  settings: {
    id: 'app.containers.tour.templates.trelvo.settings',
    defaultMessage: 'Set up your organization under <b>Settings</b>.',
  },
  staff: {
    id: 'app.containers.tour.templates.trelvo.staff',
    defaultMessage: 'Invite <b>staff</b> and choose their roles.',
  },
  registrationCodes: {
    id: 'app.containers.tour.templates.trelvo.registrationCodes',
    defaultMessage: 'People join with a <b>registration code</b>.',
  },
  categories: {
    id: 'app.containers.tour.templates.trelvo.categories',
    defaultMessage: 'Sort people into <b>categories</b>.',
  },
  individuals: {
    id: 'app.containers.tour.templates.trelvo.individuals',
    defaultMessage: 'Add and edit <b>individuals</b> here.',
  },
  materials: {
    id: 'app.containers.tour.templates.trelvo.materials',
    defaultMessage: 'Share <b>educational materials</b> with your patients.',
  },
  createPrefix: {
    id: 'app.containers.tour.templates.trelvo.createPrefix',
    defaultMessage: 'Create a <b>prefix</b> for your codes.',
  },
  tipTitle: {
    id: 'app.containers.tour.templates.trelvo.tipTitle',
    defaultMessage: 'Your Weekly Tip',
  },
  tip: {
    id: 'app.containers.tour.templates.trelvo.tip',
    defaultMessage:
      '<b>Have a question?</b>{lineBreak}Frequently Asked Questions are answered here!',
  },
  importTitle: {
    id: 'app.containers.tour.templates.trelvo.importTitle',
    defaultMessage: 'Update:',
  },
  import: {
    id: 'app.containers.tour.templates.trelvo.import',
    defaultMessage:
      'You can now import many people at once. <b>Please use the latest template.</b>',
  },
  verifiedTitle: {
    id: 'app.containers.tour.templates.trelvo.verifiedTitle',
    defaultMessage: 'Your organization has been verified!',
  },
  verified: {
    id: 'app.containers.tour.templates.trelvo.verified',
    defaultMessage: 'Thank you for your patience. All features are now open to you.',
  },
});
