/*
 * Turns the three daily severity answers into at most one tag: a severe cough with mild tiredness
 * gives only `tracker:severe`. With "none" throughout, neither module triggers, and the general
 * advice remains.
 */
import { isOneOf, module } from './rules';

export const trackerTags = { severe: 'tracker:severe', unwell: 'tracker:unwell' };

const symptoms = ['cough', 'short-of-breath', 'tiredness'];

export const symptomTrackerModules = [
  module({
    id: 'tracker-severe',
    display: 'Has a severe symptom',
    audience: trackerTags.severe,
    when: symptoms.map((symptom) => isOneOf(symptom, 'severe')),
  }),
  module({
    id: 'tracker-unwell',
    display: 'Has a mild or moderate symptom',
    audience: trackerTags.unwell,
    when: symptoms.map((symptom) => isOneOf(symptom, 'mild', 'moderate')),
    unless: [trackerTags.severe],
  }),
];
