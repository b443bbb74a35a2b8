import type { RawAnswer } from '@/fhir';

/**
 * Removes the content of photos and other files from answers that become facts. All facts are
 * stored again after each submit, and no rule reads a picture.
 */
export function withoutFileContents(answers: readonly RawAnswer[]): RawAnswer[] {
  return answers.map((answer) => {
    const { valueAttachment, item } = answer;
    if (valueAttachment) {
      const { data, ...file } = valueAttachment;
      return { ...answer, valueAttachment: file };
    }
    if (!item) return answer;
    const members = item.map((member) =>
      member.answer ? { ...member, answer: withoutFileContents(member.answer) } : member,
    );
    return { ...answer, item: members };
  });
}

/** Whether the answer, or an answer inside it, is a file without its content. */
export function lacksFileContent({ valueAttachment, item }: RawAnswer): boolean {
  if (valueAttachment) return !valueAttachment.data;
  return Boolean(item?.some(({ answer }) => answer?.some(lacksFileContent)));
}
