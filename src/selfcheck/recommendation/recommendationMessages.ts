/*
 * Holds the default texts for showing, sharing and saving a recommendation, and for explaining why
 * there is none. The map missingAdviceMessages leads from the status of a result to its
 * explanation: for example, unscored gives the text unjudged. The text loadFailed stays outside
 * that map, because a failed load is not a status of the result.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are found by id, so a changed id loses its translations and react-intl falls back
 * to the default message. An id can differ from its key: the one of saveRecommendationDesc ends in
 * saveRecommendation.
 */
export const recommendationMessages = defineMessages({
  recommendationTitle: {
    id: 'app.components.recommendation.recommendationTitle',
    defaultMessage: 'Our recommendation:',
  },
  loadFailed: {
    id: 'app.components.recommendation.loadFailed',
    defaultMessage:
      'Your recommendation can’t be loaded right now. Check your network connection. If you need help right away, call 9-1-1.',
  },
  unjudged: {
    id: 'app.components.recommendation.unjudged',
    defaultMessage:
      'Your answers could not be assessed, so we have no recommendation for you. If you are worried, talk to a health professional. If you need help right away, call 9-1-1.',
  },
  gone: {
    id: 'app.components.recommendation.gone',
    defaultMessage:
      'This check was for somebody else, so its result was not kept. Do the check again to see the recommendation. If you need help right away, call 9-1-1.',
  },

  shareRecommendation: {
    id: 'app.components.recommendation.shareRecommendation',
    defaultMessage: 'Share your recommendation',
  },
  shareRecommendationDesc: {
    id: 'app.components.recommendation.shareRecommendationDesc',
    defaultMessage: 'Share through email, text message, social media and more.',
  },
  saveRecommendationDesc: {
    id: 'app.components.recommendation.saveRecommendation',
    defaultMessage: 'Save an image of your recommendation to your device.',
  },
  downloadRecommendation: {
    id: 'app.components.recommendation.downloadRecommendation',
    defaultMessage: 'Download image',
  },
  shareRecommendationTitle: {
    id: 'app.components.recommendation.shareRecommendationTitle',
    defaultMessage: 'COVID-19 Self-Assessment Recommendation',
  },
  goToSelfCheck: {
    id: 'app.components.recommendation.goToSelfCheck',
    defaultMessage: 'Go to Self-Check page',
  },
});

/** Why a result screen has no advice, by the status of the result. */
export const missingAdviceMessages = {
  unscored: recommendationMessages.unjudged,
  gone: recommendationMessages.gone,
};
