import type { QuestionItem } from '../model';

/** An error must be fixed. A warning is about something that the author may have intended. */
export type Finding = { id: string; type: 'error' | 'warning'; message: string };

export type Questions = ReadonlyMap<string, QuestionItem>;

const longestLabel = 40;

export function questionLabel({ linkId, text = '' }: QuestionItem): string {
  const [line = ''] = text.split(/\r?\n/);
  const shown = line.length > longestLabel ? `${line.slice(0, longestLabel - 1)}…` : line;
  return `${linkId} "${shown}"`;
}

export function errorAbout(question: QuestionItem, text: string): Finding {
  return {
    id: question.linkId,
    type: 'error',
    message: `Question ${questionLabel(question)} ${text}`,
  };
}

export function warningAbout(question: QuestionItem, text: string): Finding {
  return { ...errorAbout(question, text), type: 'warning' };
}

/** Runs a check on every question and returns all findings, in the order of the questions. */
export function checkEach(
  questions: Questions,
  check: (question: QuestionItem) => Iterable<Finding>,
): Finding[] {
  return [...questions.values()].flatMap((question) => [...check(question)]);
}
