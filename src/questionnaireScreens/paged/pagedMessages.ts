/*
 * Holds the texts of the paged view as message descriptors. Nothing is formatted here: components
 * pass a descriptor to react-intl or to a text component, and those with placeholders are first
 * spread into a new object together with their `values`. The `id` is what a translation is found
 * by, and `defaultMessage` is the text used when there is none.
 */
import { defineMessages } from 'react-intl';

/**
 * Placeholder names are a contract with the callers and with each translation, so change them
 * together. `incompleteSection` needs `title` and `count`: "Sleep" with 2 open questions becomes
 * "Sleep (2 Questions)". `incompleteIcon` is filled with a React element, not a string, so that
 * message must be rendered as React content. The keys `complete` and `incomplete` are looked up by
 * the value of `PageStatus` and must keep these names.
 */
export const pagedMessages = defineMessages({
  reviewHeader: {
    id: 'app.containers.questionnaireResponse.views.review.header',
    defaultMessage: 'Review',
  },
  incompleteHeaderMessage: {
    id: 'app.containers.questionnaireResponse.views.review.incompleteHeaderMessage',
    defaultMessage:
      'You cannot review and submit until you have completed all the required questions.',
  },
  incompleteSectionHeader: {
    id: 'app.containers.questionnaireResponse.views.review.incompleteSectionHeader',
    defaultMessage: 'Finish the incomplete sections:',
  },
  incompleteSectionInstructions: {
    id: 'app.containers.questionnaireResponse.views.review.incompleteSectionInstructions',
    defaultMessage:
      '(Incomplete sections are also indicated by a {incompleteIcon} in the navigation menu)',
  },
  incompleteSection: {
    id: 'app.containers.questionnaireResponse.views.review.incompleteSection',
    defaultMessage: '{title} ({count} Questions)',
  },
  saveInstructions: {
    id: 'app.containers.questionnaireResponse.views.submitFooter.saveInstructions',
    defaultMessage: 'All required questions are complete.',
  },
  readOnlyInstructions: {
    id: 'app.containers.questionnaireResponse.views.submitFooter.readOnlyInstructions',
    defaultMessage: 'This questionnaire has already been submitted and answers cannot be modified.',
  },
  instructions: {
    id: 'app.containers.questionnaireResponse.views.submitFooter.instructions',
    defaultMessage:
      'All required questions are complete. Please submit it to your care team when you are ready.',
  },
  pageNumber: {
    id: 'app.containers.questionnaireResponse.views.pageNumber',
    defaultMessage: 'Page {number}',
    description: 'The name of a page of questions that has no title',
  },
  percentComplete: {
    id: 'app.containers.questionnaireResponse.views.percentComplete',
    defaultMessage: '{percentage}% Complete',
  },
  mainNavigation: {
    id: 'app.containers.questionnaireResponse.views.mainNavigation',
    defaultMessage: 'main navigation',
    description: 'What the list of pages is called for people who use a screen reader',
  },
  goToPage: {
    id: 'app.containers.questionnaireResponse.views.goToPage',
    defaultMessage: 'Go to page',
    description: 'The name of a list from which a page of the questionnaire is chosen',
  },
  complete: {
    id: 'app.containers.questionnaireResponse.views.complete',
    defaultMessage: 'Complete',
    description: 'State of a page of questions',
  },
  incomplete: {
    id: 'app.containers.questionnaireResponse.views.incomplete',
    defaultMessage: 'Incomplete',
    description: 'State of a page of questions',
  },
});
