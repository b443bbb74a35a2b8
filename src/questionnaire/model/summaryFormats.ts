import {
  Extension,
  type RawQuestionnaireItem,
  type RawValues,
  SUMMARY_FORMAT_EXT_URL,
} from '@/fhir';

/** How a summary shows an answer. In `format`, the number 0 stands for the answer itself. */
export type SummaryFormat = {
  /** Null leaves the item out of the summary. */
  format: (string | number)[] | null;
  /** If set, the format applies only to this answer. */
  condition?: Partial<RawValues>;
};

/** Older questionnaires store a keyword instead of a format. It may refer to `shortText`. */
export function readSummaryFormats(item: RawQuestionnaireItem, shortText = ''): SummaryFormat[] {
  const byKeyword: Partial<Record<string, SummaryFormat>> = {
    Omit: { format: null },
    TextIfTrue: { format: [shortText], condition: { valueBoolean: true } },
    TextIfFalse: { format: [shortText], condition: { valueBoolean: false } },
  };
  return Extension.getExtensions(item, SUMMARY_FORMAT_EXT_URL).flatMap(
    ({ valueString, valueObject }) =>
      (valueString ? byKeyword[valueString] : (valueObject as SummaryFormat | undefined)) ?? [],
  );
}

export function writeSummaryFormats(
  item: RawQuestionnaireItem,
  formats: readonly SummaryFormat[] = [],
): void {
  Extension.removeExtension(item, SUMMARY_FORMAT_EXT_URL);
  if (formats.length === 0) return;
  item.extension = [
    ...(item.extension ?? []),
    ...formats.map((format) => ({ url: SUMMARY_FORMAT_EXT_URL, valueObject: format })),
  ];
}

/** In `shortText`, two underscores mark the place of the answer. */
export function buildDefaultFormat(text: string | undefined, shortText: string | undefined) {
  if (!shortText) return text && text !== ' ' ? [text, 0] : [0];
  if (shortText === ' ') return [0];
  const gap = shortText.indexOf('__');
  if (gap < 0) return [shortText, 0];
  return [shortText.slice(0, gap), 0, shortText.slice(gap + 2)].filter((part) => part !== '');
}
