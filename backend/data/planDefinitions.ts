import { selfCheckConstants } from '../appConstants';
import { type SearchReply, searchReply } from '../searchReply';
import type { Locale, Text } from './text';

const actions: { id: string; title: Text }[] = [
  {
    id: selfCheckConstants.SELF_ASSESSMENT_ACTION_ID,
    title: { en: 'Self-assessment', fr: 'Autoévaluation' },
  },
  {
    id: selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID,
    title: { en: 'Symptom tracker', fr: 'Suivi des symptômes' },
  },
];

const reply = (locale: Locale) =>
  searchReply([
    {
      resourceType: 'PlanDefinition',
      id: 'velmora-self-check',
      title: { en: 'Self-check', fr: 'Bilan personnel' }[locale],
      action: actions.map(({ id, title }) => ({ id, title: title[locale] })),
    },
  ]);

/** The whole answer by language, or one answer for both. */
export const planDefinitions: SearchReply | Record<Locale, SearchReply> = {
  en: reply('en'),
  fr: reply('fr'),
};
