import type { QuestionItem } from '../model';

/** Groups and notices are never answered. */
export function holdsAnswer({ type }: QuestionItem): boolean {
  return type !== 'group' && type !== 'display';
}
