/*
 * Builds the vaccine screening questionnaire, a single page of questions about the person, and the
 * modules that sort its answers into three tiers. The modules read answers by question id, so
 * those ids have to match the ones in `personQuestions`.
 */
import type { RawQuestionnaireItem } from '@/fhir';
import { page } from '../questionnaires/items';
import { personQuestions } from './personQuestions';
import { isAnswered, isOneOf, isYes, module } from './rules';
import type { Say } from './say';

export const vaccineScreening = (say: Say): RawQuestionnaireItem[] => [
  page(
    'person',
    say('Who is the vaccine for?', 'À qui le vaccin est-il destiné?'),
    personQuestions(say),
  ),
];

/**
 * `tier('tier1')` gives `vaccine:screening:tier1`, a tag that `vaccineArticles.ts` spells out by
 * hand.
 */
const tier = (name: string) => `vaccine:screening:${name}`;

/**
 * Each later tier names the earlier ones in `unless`.
 */
export const vaccineScreeningModules = [
  module({
    id: 'vaccine-tier-1',
    display: 'Lives or works where the virus spreads easily among people at risk',
    audience: tier('tier1'),
    when: [isYes('care-setting')],
  }),
  module({
    id: 'vaccine-tier-2',
    display: 'May become seriously ill',
    audience: tier('tier2'),
    when: [isOneOf('age-group', '65-and-over'), isYes('health-condition')],
    unless: [tier('tier1')],
  }),
  module({
    id: 'vaccine-tier-n',
    display: 'Everybody else',
    audience: tier('tierN'),
    when: [isAnswered('age-group')],
    unless: [tier('tier1'), tier('tier2')],
  }),
];
