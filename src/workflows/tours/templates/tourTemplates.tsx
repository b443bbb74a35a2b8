/*
 * Gathers the tour definitions into one list: two imported tours, those written out here, and the
 * staff tours at the end. The entries are data, and the functions inside them run later: a title
 * function when useTourSteps resolves the steps for the user, and onNext when the user leaves a
 * step. The type of an entry selects the kind of display, while props carries button labels and
 * switches for the whole tour.
 */
import { styled } from '@mui/material/styles';
import { SUPPORT_URL } from '@/core/settings';
import { TourId } from '@/core/tours';
import { appCommonMessages, type Glyph, glyphs, type Message } from '@/ui';
import { type TourStep, type TourTemplate, wholePage } from '../tourTemplate';
import { painScaleTour } from './painScaleTour';
import {
  healthDocumentsMessages,
  appOnboardingMessages as onboarding,
  surveyMessages,
} from './publicTourMessages';
import { questionnaireTour } from './questionnaireTour';
import { RiskStatusConsent } from './RiskStatusConsent';
import { staffTours } from './staffTours';
import { IconPicture } from './stepParts';

const Name = styled('span')(({ theme }) => ({ color: theme.palette.secondary.main }));

/**
 * Title, image and texts share the whole-page placement. The title is a function because the
 * user's name is known only when the tour is shown: for the name Ana it is welcomeName with a
 * coloured Ana filled in, and for a missing or empty name it is the plain welcome.
 */
const greetingSlide = (icon: Glyph, subtitle: Message, content: Message): TourStep => ({
  ...wholePage,
  title: ({ name }) =>
    name
      ? { ...onboarding.welcomeName, values: { name: <Name>{name}</Name> } }
      : onboarding.welcome,
  image: <IconPicture icon={icon} />,
  subtitle,
  content,
});

/**
 * The check-in tour hides its Back and Done buttons; its content is a component, which receives
 * done and onCancel and can end the tour with them. In the survey banner the last button opens the
 * support page and then finishes the tour, whereas skipping opens nothing.
 */
export const tourTemplates: readonly TourTemplate[] = [
  questionnaireTour,
  painScaleTour,
  {
    id: TourId.healthDocumentsInstructions,
    type: 'singlePage',
    props: { locale: { last: healthDocumentsMessages.getStarted, back: false } },
    steps: [
      {
        ...wholePage,
        image: <IconPicture icon={glyphs.fileUser} />,
        title: healthDocumentsMessages.header,
        content: healthDocumentsMessages.text,
      },
    ],
  },
  {
    id: TourId.trelvo3Rudir19CheckIn,
    type: 'singlePage',
    props: {
      locale: { back: appCommonMessages.cancel, last: appCommonMessages.continue },
      hideBackButton: true,
      hideDoneButton: true,
    },
    steps: [
      {
        ...wholePage,
        image: <IconPicture icon={glyphs.clipboardCheck} />,
        content: RiskStatusConsent,
      },
    ],
  },
  {
    id: TourId.kwpOnboarding,
    type: 'kwpCarousel',
    steps: [
      greetingSlide(glyphs.clipboardCheck, onboarding.checkTitle, onboarding.check),
      greetingSlide(glyphs.chartLine, onboarding.trackTitle, onboarding.track),
      greetingSlide(glyphs.newspaper, onboarding.newsTitle, onboarding.news),
      greetingSlide(glyphs.lock, onboarding.privacyTitle, onboarding.privacy),
    ],
  },
  {
    id: TourId.kwpWelcomeFeaturesSurvey,
    type: 'banner',
    surveyId: 'welcome-features',
    props: { locale: { last: surveyMessages.giveFeedback, skip: surveyMessages.notNow } },
    steps: [
      {
        target: 'body',
        title: surveyMessages.header,
        image: <IconPicture icon={glyphs.comment} />,
        content: surveyMessages.text,
        // There is no survey service: the support page takes feedback.
        onNext: () => window.open(SUPPORT_URL, '_blank', 'noreferrer'),
      },
    ],
  },
  ...staffTours,
];
