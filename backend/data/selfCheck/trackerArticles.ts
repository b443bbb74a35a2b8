/*
 * Holds the texts that follow a completed daily check-in, in English and French: a thank-you on
 * one screen and advice on another. The thanks depend on how many check-ins the person has
 * completed, the advice on the tag from `symptomTrackerModules`. Both lists end with an article
 * that has no `audience`, so there is something to show when no condition is met. The tags are
 * imported, which keeps the articles and the modules on the same strings.
 */
import { selfCheckConstants } from '../../appConstants';
import type { Article } from '../articles';
import { trackerTags } from './symptomTrackerModules';

/**
 * The name of the count serves in two ways. Followed by `>0` it is a condition in `audience`;
 * wrapped in a dollar sign and braces it is the placeholder in the titles. The backslash below
 * keeps the outer dollar sign as text, while the inner expression is filled in right here. If the
 * action id were "abc", `counter` would be "action.abc.completed.total", and `total` the same name
 * inside the placeholder's braces.
 */
const counter = `action.${selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID}.completed.total`;
/** The app replaces this placeholder by the number of the person's check-ins. */
const total = `\${${counter}}`;

/**
 * The first two articles have the same screen, priority and condition, so neither takes precedence
 * by these fields. Both print the count in their title, and the condition keeps them from
 * announcing check-in number 0. The last one mentions no number and has neither a condition nor a
 * raised priority, so it can stand in while the count is still 0. A new article that uses `total`
 * needs the same `audience`.
 */
const thanks: Article[] = [
  {
    name: 'tracker-thanks-community',
    screen: 'tracker:complete',
    priority: 'urgent',
    audience: `${counter}>0`,
    picture: 'kind-words',
    en: {
      title: `Thank you for check-in number ${total}`,
      content: 'Every report helps public health see where the virus is, and where it is not.',
    },
    fr: {
      title: `Merci pour votre bilan numéro ${total}`,
      content: 'Chaque bilan aide la santé publique à voir où le virus circule, et où il recule.',
    },
  },
  {
    name: 'tracker-thanks-trends',
    screen: 'tracker:complete',
    priority: 'urgent',
    audience: `${counter}>0`,
    picture: 'trends',
    en: {
      title: `Check-in number ${total} is done`,
      content: 'Thank you. Come back tomorrow, **even if you feel well**: good days count too.',
    },
    fr: {
      title: `Votre bilan numéro ${total} est terminé`,
      content:
        'Merci. Revenez demain, **même si vous allez bien** : les bons jours comptent aussi.',
    },
  },
  {
    name: 'tracker-thanks',
    screen: 'tracker:complete',
    picture: 'fresh-air',
    en: { title: 'Thank you', content: 'A minute a day helps protect your community.' },
    fr: { title: 'Merci', content: 'Une minute par jour aide à protéger votre collectivité.' },
  },
];

// Of the items that match, the one that names the most tags is shown.
const advice: Article[] = [
  {
    name: 'tracker-advice-severe',
    screen: 'tracker:recommendation',
    audience: `everyone,${trackerTags.severe}`,
    en: {
      title: 'Talk to a health professional now',
      content: `You reported a severe symptom. **[Call 8-1-1](tel:811)** or your doctor, and stay home until you have spoken to them.

**[Call 9-1-1](tel:911) right away** if you struggle for breath, have severe chest pain, faint, feel confused or can hardly stay awake.`,
    },
    fr: {
      title: 'Parlez à un professionnel de la santé dès maintenant',
      content: `Vous avez déclaré un symptôme grave. **[Appelez le 8-1-1](tel:811)** ou votre médecin, et restez à la maison d’ici là.

**[Appelez le 9-1-1](tel:911) immédiatement** si vous avez beaucoup de mal à respirer ou une douleur intense à la poitrine, si vous vous évanouissez, si vous ressentez de la confusion ou si vous peinez à rester éveillé.`,
    },
  },
  {
    name: 'tracker-advice-unwell',
    screen: 'tracker:recommendation',
    audience: `everyone,${trackerTags.unwell}`,
    en: {
      title: 'Stay home and rest',
      content: `Drink often, and keep your distance from others. The [self-assessment](/selfcheck/selfAssessment) tells you whether you should be tested.

[Call 8-1-1](tel:811) if you feel worse, and **[9-1-1](tel:911)** if you struggle for breath.`,
    },
    fr: {
      title: 'Restez à la maison et reposez-vous',
      content: `Buvez souvent et gardez vos distances. L’[autoévaluation](/selfcheck/selfAssessment) vous dira si vous devriez passer un test.

[Appelez le 8-1-1](tel:811) si votre état s’aggrave, et le **[9-1-1](tel:911)** si vous avez beaucoup de mal à respirer.`,
    },
  },
  {
    name: 'tracker-advice',
    screen: 'tracker:recommendation',
    en: {
      title: 'Keep an eye on how you feel',
      content:
        'If you have a fever, any other new symptom or a positive test, stay home and do the [self-assessment](/selfcheck/selfAssessment). If you are worried, [call 8-1-1](tel:811).',
    },
    fr: {
      title: 'Restez à l’écoute de votre corps',
      content:
        'En cas de fièvre, de tout autre symptôme nouveau ou de test positif, restez à la maison et faites l’[autoévaluation](/selfcheck/selfAssessment). En cas d’inquiétude, [appelez le 8-1-1](tel:811).',
    },
  },
];

/** What a person reads after the daily check-in. */
export const trackerArticles = [...thanks, ...advice];
