import { defineMessages } from 'react-intl';

export const introductionCarouselMessages = defineMessages({
  carouselTitle: { id: 'omv.containers.home.carouselTitle', defaultMessage: 'Get started' },
  onboardingCarouselLabel: {
    id: 'omv.containers.home.onboardingCarouselLabel',
    defaultMessage: 'Onboarding',
  },
  carouselRightArrowImageAlt: {
    id: 'omv.containers.home.messsages.carouselRightArrowImageAlt',
    defaultMessage: 'move to next onboarding slide',
  },
  carouselLeftArrowImageAlt: {
    id: 'omv.containers.home.messsages.carouselLeftArrowImageAlt',
    defaultMessage: 'move to previous onboarding slide',
  },
  firstSlide: {
    id: 'omv.containers.home.firstSlide',
    defaultMessage: 'First slide',
    description: 'Marks the slide order for the onboarding carousel',
  },
  secondSlide: {
    id: 'omv.containers.home.secondSlide',
    defaultMessage: 'Second slide',
    description: 'Marks the slide order for the onboarding carousel',
  },
  lastSlide: {
    id: 'omv.containers.home.lastSlide',
    defaultMessage: 'Last slide',
    description: 'Marks the slide order for the onboarding carousel',
  },
});
