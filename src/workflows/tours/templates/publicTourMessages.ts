/*
 * Holds the texts of several tours as message descriptors, grouped by tour. Nothing is formatted
 * here: the components do that when they render, in the language of that moment. react-intl looks
 * up a translation by `id` and uses `defaultMessage` if it finds none, so a changed `id` loses its
 * translations. Names in braces and tags are filled in by the code that shows the text and must be
 * the same there and in each translation.
 */
import { defineMessages } from 'react-intl';

/**
 * Used by `questionnaireTour`. `navigate` speaks of a menu beside the questions, so the tour shows
 * it only on wide screens, while the three texts for the icons appear on all of them. `save` needs
 * values for both `b` and `buttonName`. The latter is the label of the real button, which keeps
 * the tip correct when that label changes.
 */
export const onboardingMessages = defineMessages({
  welcomeTitle: {
    id: 'app.containers.tour.templates.questionnaireResponse.welcomeTitle',
    defaultMessage: 'Welcome',
  },
  welcome: {
    id: 'app.containers.tour.templates.questionnaireResponse.welcome',
    defaultMessage: 'Here are a few tips to help you complete this form more easily.',
  },
  navigateTitle: {
    id: 'app.containers.tour.templates.questionnaireResponse.navigateTitle',
    defaultMessage: 'Navigate between Sections',
  },
  navigate: {
    id: 'app.containers.tour.templates.questionnaireResponse.navigate',
    defaultMessage:
      'Choose any section from the menu beside the questions. Its icon shows how far you are.',
  },
  complete: {
    id: 'app.containers.tour.templates.questionnaireResponse.complete',
    defaultMessage: 'The section is complete',
  },
  incomplete: {
    id: 'app.containers.tour.templates.questionnaireResponse.incomplete',
    defaultMessage: 'A required answer is missing',
  },
  notStarted: {
    id: 'app.containers.tour.templates.questionnaireResponse.notStarted',
    defaultMessage: 'No icon: not started yet',
  },
  saveTitle: {
    id: 'app.containers.tour.templates.questionnaireResponse.saveTitle',
    defaultMessage: 'Save and Close',
  },
  save: {
    id: 'app.containers.tour.templates.questionnaireResponse.save',
    defaultMessage:
      'Need a break? Where a form offers <b>{buttonName}</b>, use it to keep your answers and finish later.',
  },
  helpTitle: {
    id: 'app.containers.tour.templates.questionnaireResponse.helpTitle',
    defaultMessage: 'Built-in Help',
  },
  help: {
    id: 'app.containers.tour.templates.questionnaireResponse.help',
    defaultMessage:
      'The question mark at the top leads to these tips, to frequently asked questions and to support.',
  },
});

/**
 * Used by `painScaleTour`. `picture` is not visible, as it only labels the row of faces for screen
 * readers. `forParent` speaks to the adult, while `forChild` is read to the child and describes
 * the faces by position: first, second and last. If the order of the faces changes, this text must
 * change with it.
 */
export const painScaleMessages = defineMessages({
  picture: {
    id: 'app.containers.tour.templates.sfps.picture',
    defaultMessage: 'Simplified Faces Pain Scale',
  },
  header: { id: 'app.containers.tour.templates.sfps.header', defaultMessage: 'Instructions' },
  forParent: {
    id: 'app.containers.tour.templates.sfps.forParent',
    defaultMessage:
      'Let your child answer this question. Show the three faces and read these words aloud:',
  },
  forChild: {
    id: 'app.containers.tour.templates.sfps.forChild',
    defaultMessage:
      'These faces show how much something can hurt. The first face hurts a little. The second hurts more. The last one hurts a lot. Point to the face that shows how much you hurt right now.',
  },
  hear: { id: 'app.containers.tour.templates.sfps.hear', defaultMessage: 'Hear instructions' },
});

/**
 * These texts have no placeholders or tags, so they can be shown without values. Adding one means
 * that each place that shows the text must also supply its value.
 */
export const healthDocumentsMessages = defineMessages({
  header: {
    id: 'app.containers.tour.templates.healthDocuments.header',
    defaultMessage: 'Your health files',
  },
  text: {
    id: 'app.containers.tour.templates.healthDocuments.text',
    defaultMessage:
      'Keep test results, prescriptions and letters from your care team in one place.',
  },
  getStarted: {
    id: 'app.containers.tour.templates.healthDocuments.getStarted',
    defaultMessage: 'Get Started!',
  },
});

/**
 * Used by `RiskStatusConsent`, where `green` and `red` are the terms of a list and `greenText` and
 * `redText` their explanations. `consent` needs a value for `orgName`. Without a known name,
 * `organization` fills the gap and the sentence ends in "share your status with Organization."
 */
export const checkInMessages = defineMessages({
  introduction: {
    id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.introduction',
    defaultMessage: 'A short check-in gives you a status for the day.',
  },
  green: {
    id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.green',
    defaultMessage: 'Green',
  },
  greenText: {
    id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.greenText',
    defaultMessage: 'You may come in.',
  },
  red: { id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.red', defaultMessage: 'Red' },
  redText: {
    id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.redText',
    defaultMessage: 'Stay home and follow the advice that you are given.',
  },
  consent: {
    id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.consent',
    defaultMessage: 'By continuing, you agree to share your status with {orgName}.',
  },
  organization: {
    id: 'app.containers.tour.templates.trelvo3.rudir19CheckIn.organization',
    defaultMessage: 'Organization',
  },
});

/**
 * There are two greetings because `welcomeName` cannot be formatted without a `name`: react-intl
 * would report an error and fall back to the raw text with its braces. With the name "Sam" it
 * gives "Welcome Sam!", and `welcome` suits a user whose name is not known. The other texts are
 * pairs of a title and its sentence.
 */
export const appOnboardingMessages = defineMessages({
  welcomeName: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.welcomeName',
    defaultMessage: 'Welcome {name}!',
  },
  welcome: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.welcome',
    defaultMessage: 'Welcome!',
  },
  checkTitle: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.checkTitle',
    defaultMessage: 'Check your health',
  },
  check: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.check',
    defaultMessage: 'Answer a few questions and learn what to do next.',
  },
  trackTitle: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.trackTitle',
    defaultMessage: 'Track your symptoms',
  },
  track: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.track',
    defaultMessage: 'See how you feel from day to day.',
  },
  newsTitle: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.newsTitle',
    defaultMessage: 'Stay informed',
  },
  news: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.news',
    defaultMessage: 'Read updates from sources that you can trust.',
  },
  privacyTitle: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.privacyTitle',
    defaultMessage: 'Stay in control',
  },
  privacy: {
    id: 'app.containers.tour.templates.trelvo3.ziZadavevHealthOnboarding.privacy',
    defaultMessage: 'You choose which organizations to join.',
  },
});

/**
 * `giveFeedback` and `notNow` are the two replies to the invitation in `text`. `TourButtons`
 * copies a button's label to its `title`, and `clickButtonTitled` compares that title with the
 * whole text. Code that looks for such a button should therefore pass the descriptor, since the
 * English words would not match in another language.
 */
export const surveyMessages = defineMessages({
  header: {
    id: 'app.containers.tour.templates.survey.header',
    defaultMessage: 'How are we doing?',
  },
  text: {
    id: 'app.containers.tour.templates.survey.text',
    defaultMessage: 'Tell us what you think of the new features.',
  },
  giveFeedback: {
    id: 'app.containers.tour.templates.survey.giveFeedback',
    defaultMessage: 'Give Feedback',
  },
  notNow: { id: 'app.containers.tour.templates.survey.notNow', defaultMessage: 'Not Now' },
});
