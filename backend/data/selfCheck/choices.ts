/*
 * Builds the settings of single-choice questions, a radio control with its options, to be spread
 * into `question` or passed to it.
 */
import { control, options } from '../questionnaires/items';
import type { Say } from './say';

export const radio = (codes: Record<string, string>) => ({
  extension: [control('radio')],
  option: options(codes),
});

/**
 * Rules compare the codes, so only the labels are translated.
 */
export function severity(say: Say) {
  return radio({
    none: say('None', 'Aucun'),
    mild: say('Mild', 'Léger'),
    moderate: say('Moderate', 'Modéré'),
    severe: say('Severe', 'Grave'),
  });
}
