/*
 * Holds the translatable texts of the scale inputs, each with an id for the translation and an
 * English default. Components refer to them by key and format them with `react-intl`, so a text
 * can change without touching the components. The tests find elements by the default texts, so a
 * changed default also affects them.
 */
import { defineMessages } from 'react-intl';

/**
 * The placeholders in `rating` must keep the names `rating` and `max`, which `RatingScale` fills
 * in, as in "4 out of 5". The `...Pain` texts are titles beside a drawn face or at the end of a
 * slider, whereas the `...Face` texts are the accessible names of radio buttons.
 */
export const scaleMessages = defineMessages({
  veryPoor: { id: 'app.components.formInputs.rating.veryPoor', defaultMessage: 'Very poor' },
  veryGood: { id: 'app.components.formInputs.rating.veryGood', defaultMessage: 'Very good' },
  rating: {
    id: 'app.components.formInputs.scales.rating',
    defaultMessage: '{rating} out of {max}',
  },
  noRating: { id: 'app.components.formInputs.scales.noRating', defaultMessage: 'No rating' },
  unanswered: {
    id: 'app.components.formInputs.scales.unanswered',
    defaultMessage: 'No answer yet',
  },
  increment: { id: 'app.components.formInputs.scales.increment', defaultMessage: 'Add one' },
  decrement: { id: 'app.components.formInputs.scales.decrement', defaultMessage: 'Take one away' },
  noPain: { id: 'app.components.formInputs.scales.noPain', defaultMessage: 'No Pain' },
  noPainText: { id: 'app.components.formInputs.scales.noPainText', defaultMessage: 'Yay!' },
  mildPain: { id: 'app.components.formInputs.scales.mildPain', defaultMessage: 'Mild Pain' },
  mildPainText: {
    id: 'app.components.formInputs.scales.mildPainText',
    defaultMessage: 'Annoying, but tolerable',
  },
  moderatePain: {
    id: 'app.components.formInputs.scales.moderatePain',
    defaultMessage: 'Moderate Pain',
  },
  moderatePainText: {
    id: 'app.components.formInputs.scales.moderatePainText',
    defaultMessage: 'Strong and hard to ignore',
  },
  severePain: { id: 'app.components.formInputs.scales.severePain', defaultMessage: 'Severe Pain' },
  severePainText: {
    id: 'app.components.formInputs.scales.severePainText',
    defaultMessage: 'Can range from very intense to worst pain possible',
  },
  mildFace: { id: 'app.components.formInputs.scales.mildFace', defaultMessage: 'mild pain' },
  moderateFace: {
    id: 'app.components.formInputs.scales.moderateFace',
    defaultMessage: 'moderate pain',
  },
  severeFace: { id: 'app.components.formInputs.scales.severeFace', defaultMessage: 'severe pain' },
});
