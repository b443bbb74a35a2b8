import type { QuestionItem } from '@/questionnaire/model';
import { preloadHelp } from './basics/HelpIcon';
import { findInput } from './inputsByType';

function preloadType(type: string, question?: QuestionItem): unknown[] {
  const { preload, members = [] } = findInput(type) ?? {};
  return [preload?.(question), ...members.flatMap((member) => preloadType(member))];
}

const preloadQuestion = (question: QuestionItem): unknown[] => [
  ...preloadType(question.inputType, question),
  ...(question.item ?? []).flatMap(preloadQuestion),
];

/**
 * Loads the code of the inputs that these questions need. Failures are ignored here, since each
 * input reports its own when it is rendered.
 */
export async function preloadInputs(questions: readonly QuestionItem[]): Promise<void> {
  await Promise.allSettled([...questions.flatMap(preloadQuestion), preloadHelp()]);
}
