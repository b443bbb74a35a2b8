import type { QuestionItem } from '../model';

/** Returns false for groups and display items, which cannot be answered. */
export function holdsAnswer({ type }: QuestionItem): boolean {
  return type !== 'group' && type !== 'display';
}
