/*
 * Holds the accessible name of a carousel dot, in which `number` counts from 1.
 */
import { defineMessages } from 'react-intl';

export const carouselMessages = defineMessages<{ slide: { number: number; count: number } }>({
  slide: {
    id: 'app.components.carousel.slide',
    defaultMessage: 'Slide {number} of {count}',
    description: 'Names a dot below the slides, which leads to its slide',
  },
});
