/*
 * Holds the short check-in before going out, along with the modules that turn it into a red or a
 * green tag. The questions and the rules are tied together by their link ids alone, so an id must
 * change in both places.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { page, question } from '../questionnaires/items';
import { isAnswered, isYes, module } from './rules';
import type { Say } from './say';

const required = { required: true };

export const statusCheckIn = (say: Say): RawQuestionnaireItem[] => [
  page('work', say('Before you go out today', 'Avant de sortir aujourd’hui'), [
    question(
      'check-in-symptoms',
      'boolean',
      say(
        'Do you have a fever, a new cough, trouble breathing, or any other new symptom?',
        'Avez-vous de la fièvre, une nouvelle toux, de la difficulté à respirer ou un autre symptôme nouveau?',
      ),
      required,
    ),
    question(
      'check-in-travel',
      'boolean',
      say(
        'In the last 14 days, have you travelled outside of Velmora?',
        'Au cours des 14 derniers jours, avez-vous voyagé à l’extérieur de Velmora?',
      ),
      required,
    ),
    question(
      'check-in-contact',
      'boolean',
      say(
        'In the last 14 days, have you been in close contact with someone who has COVID-19?',
        'Au cours des 14 derniers jours, avez-vous été en contact étroit avec une personne qui a la COVID-19?',
      ),
      required,
    ),
    question(
      'check-in-told-to-isolate',
      'boolean',
      say(
        'Has a health professional or public health told you to stay home?',
        'Un professionnel de la santé ou la santé publique vous a-t-il demandé de rester à la maison?',
      ),
      required,
    ),
  ]),
];

/**
 * The modules refer to each other by these tags, not by their ids.
 */
export const statusTags = { red: 'trelvo2:red', green: 'trelvo2:green' };

/**
 * One yes is enough for red. Green needs only an answer to the first question, whether yes or no,
 * and gives way to red. Four times no therefore gives green, a yes to travel alone gives red, and
 * a check-in without any answer gives neither tag.
 */
export const statusCheckInModules = [
  module({
    id: 'status-red',
    display: 'Stay home',
    audience: statusTags.red,
    when: [
      isYes('check-in-symptoms'),
      isYes('check-in-travel'),
      isYes('check-in-contact'),
      isYes('check-in-told-to-isolate'),
    ],
  }),
  module({
    id: 'status-green',
    display: 'May go out with precautions',
    audience: statusTags.green,
    when: [isAnswered('check-in-symptoms')],
    unless: [statusTags.red],
  }),
];
