/*
 * Builds a made-up questionnaire of 500 questions in a single group, from three templates of text,
 * yes/no and choice questions.
 */
import type { RawQuestionnaire, RawQuestionnaireItem } from '@/fhir';

const option = ['Mild', 'Moderate', 'Severe'].map((display) => ({
  valueCoding: { code: display.toLowerCase(), display },
}));

const kinds: readonly { count: number; item: RawQuestionnaireItem }[] = [
  { count: 200, item: { type: 'string', text: 'What did you notice first?' } },
  { count: 150, item: { type: 'boolean', text: 'Do you have a cough?' } },
  { count: 150, item: { type: 'choice', text: 'How bad is it?', option } },
];

/** One page with every kind of question that most questionnaires are made of. */
export function buildQuestionnaire(): RawQuestionnaire {
  // Places restart at 0 for each kind, so the type in front keeps the ids apart, as in `string-0`
  // and `boolean-0`. Even places are required, which is half of each kind.
  const items = kinds.flatMap(({ count, item }) =>
    Array.from({ length: count }, (_, place) => ({
      ...item,
      linkId: `${item.type}-${place}`,
      required: place % 2 === 0,
    })),
  );
  return { resourceType: 'Questionnaire', item: [{ linkId: 'page', type: 'group', item: items }] };
}
