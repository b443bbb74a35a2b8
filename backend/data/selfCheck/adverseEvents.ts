/*
 * Builds the check-in that follows a vaccination and the modules that sort its answers into severe
 * or mild. `adverseEvents` assembles two pages, about the vaccination and about today's reactions,
 * with a summary configuration that groups questions by link id. The modules refer to the same
 * link ids, so renaming a question means changing the summary and the rules too. `say` gets the
 * English text first and the French second.
 */
import { type RawQuestionnaire, SUMMARY_CONFIG_V2_EXT_URL } from '@/fhir';
import { selfCheckConstants } from '../../appConstants';
import {
  control,
  exclusiveOption,
  options,
  page,
  pastOnly,
  question,
} from '../questionnaires/items';
import { radio } from './choices';
import { isAnswered, isOneOf, isTemperatureFrom, isYes, module } from './rules';
import type { Say } from './say';
import { dailySeverity, dailyTemperature } from './symptomTracker';

/**
 * These replace the default sync id, which would be the link id, so answers are shared under the
 * app's own codes and not under `vaccine`, `dose-date` or `completion-date`.
 */
const { VACCINE_NAME_SYNC_CODE, VACCINE_DOSE_DATE_SYNC_CODE, VACCINE_COMPLETION_DATE_SYNC_CODE } =
  selfCheckConstants;
const required = { required: true };
/**
 * Used for both the summary and the severe module. Each id must also have its `dailySeverity`
 * question in `reactions`. The temperature is kept apart because it is judged by a threshold and
 * not by a severity code.
 */
const ratedReactions = ['reaction-arm', 'reaction-headache', 'reaction-tiredness'];

/**
 * The date of the last dose depends on a yes to `all-doses`, which therefore has to stay on the
 * same questionnaire. Both date questions spread `pastOnly`, which brings its own `extension`
 * list: a second `extension` key after it would replace the date limit, not add to it.
 */
const vaccination = (say: Say) => [
  question('vaccine', 'choice', say('Which vaccine did you get?', 'Quel vaccin avez-vous reçu?'), {
    ...required,
    ...radio({ corvelis: 'Corvelis', numavex: 'Numavex', orrivane: 'Orrivane' }),
    syncId: VACCINE_NAME_SYNC_CODE,
  }),
  question(
    'dose-date',
    'date',
    say('When did you get your first dose?', 'Quand avez-vous reçu votre première dose?'),
    { ...required, ...pastOnly, syncId: VACCINE_DOSE_DATE_SYNC_CODE },
  ),
  question(
    'all-doses',
    'boolean',
    say('Have you had all required doses?', 'Avez-vous reçu toutes les doses requises?'),
    required,
  ),
  question(
    'completion-date',
    'date',
    say('When did you get your last dose?', 'Quand avez-vous reçu votre dernière dose?'),
    {
      ...required,
      ...pastOnly,
      enableWhen: [{ question: 'all-doses', answerBoolean: true }],
      syncId: VACCINE_COMPLETION_DATE_SYNC_CODE,
    },
  ),
];

/**
 * The codes, such as `chills`, are the same in both languages and only the labels go through
 * `say`. Choosing `none` clears the other choices, so it can't be combined with a symptom.
 */
const reactions = (say: Say) => [
  question(
    'reaction-allergic',
    'boolean',
    say(
      'Do you have trouble breathing, a swollen face or throat, or hives all over your body?',
      'Avez-vous de la difficulté à respirer, le visage ou la gorge enflés, ou de l’urticaire sur tout le corps?',
    ),
    required,
  ),
  dailySeverity(say, 'reaction-arm', say('Pain in the arm', 'Douleur au bras')),
  dailySeverity(say, 'reaction-headache', say('Headache', 'Maux de tête')),
  dailySeverity(say, 'reaction-tiredness', say('Tiredness', 'Fatigue')),
  dailyTemperature(say, 'reaction-temperature'),
  question(
    'other-reactions',
    'choice',
    say('Have you noticed anything else?', 'Avez-vous remarqué autre chose?'),
    {
      ...required,
      extension: [control('checkbox')],
      option: [
        ...options({
          redness: say('Red or swollen arm', 'Bras rouge ou enflé'),
          chills: say('Chills', 'Frissons'),
          nausea: say('Nausea', 'Nausées'),
        }),
        exclusiveOption('none', say('None of these', 'Rien de tout cela')),
      ],
    },
  ),
];

/** The daily check-in of the week after a vaccination. */
export function adverseEvents(say: Say): Pick<RawQuestionnaire, 'item' | 'extension'> {
  // The first section lists four questions: the three rated reactions and the temperature.
  const sections = [
    {
      id: 'common-reactions',
      name: say('Common reactions', 'Réactions courantes'),
      params: { questions: [...ratedReactions, 'reaction-temperature'] },
    },
    {
      id: 'other-reactions',
      name: say('Other reactions', 'Autres réactions'),
      params: { questions: ['other-reactions'] },
    },
  ];
  return {
    extension: [
      {
        url: SUMMARY_CONFIG_V2_EXT_URL,
        valueObject: { name: 'default', type: 'Default', sections },
      },
    ],
    item: [
      page('vaccination', say('Your vaccination', 'Votre vaccination'), vaccination(say)),
      page(
        'reactions',
        say('How are you today?', 'Comment allez-vous aujourd’hui?'),
        reactions(say),
      ),
    ],
  };
}

/**
 * The tags are the audiences of the modules below, and the severe one also excludes people from
 * the mild module.
 */
export const adverseEventTags = {
  severe: 'vaccine:adverseEvents:severe',
  mild: 'vaccine:adverseEvents:mild',
};

/**
 * The severe module gets five conditions: the allergic reaction, one for each of the three rated
 * reactions, and a temperature from 40. The mild module only asks whether the allergy question was
 * answered, whatever the answer, and relies on `unless` to leave out people who have the severe
 * tag.
 */
export const adverseEventModules = [
  module({
    id: 'adverse-event-severe',
    display: 'Needs medical advice now',
    audience: adverseEventTags.severe,
    when: [
      isYes('reaction-allergic'),
      ...ratedReactions.map((reaction) => isOneOf(reaction, 'severe')),
      isTemperatureFrom('reaction-temperature', 40),
    ],
  }),
  module({
    id: 'adverse-event-mild',
    display: 'No reaction, or one that passes by itself',
    audience: adverseEventTags.mild,
    when: [isAnswered('reaction-allergic')],
    unless: [adverseEventTags.severe],
  }),
];
