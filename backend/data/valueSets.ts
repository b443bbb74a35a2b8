/*
 * Keeps shared lists of answer options under an id, so that several questions can use one list;
 * the workplaces are written out here, while the conditions come from their own module.
 */
import { conditions } from './conditions';
import type { Text } from './text';

/**
 * An answer is identified by its `code`, which is the same in both languages; `synonym` may be
 * left out, as all the workplaces do.
 */
type ValueSet = { id: string; concepts: { code: string; text: Text; synonym?: Text }[] };

/** Options for questions that refer to a value set instead of listing their own. */
export const valueSets: ValueSet[] = [
  {
    id: 'workplaces',
    concepts: [
      { code: 'school', text: { en: 'School or daycare', fr: 'École ou garderie' } },
      { code: 'hospital', text: { en: 'Hospital or clinic', fr: 'Hôpital ou clinique' } },
      { code: 'care-home', text: { en: 'Care home', fr: 'Résidence pour aînés' } },
      { code: 'shop', text: { en: 'Shop or restaurant', fr: 'Commerce ou restaurant' } },
      { code: 'other', text: { en: 'Somewhere else', fr: 'Ailleurs' } },
    ],
  },
  { id: 'conditions', concepts: conditions },
];
