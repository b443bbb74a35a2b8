import { Extension, type RawQuestionnaire, TRANSLATION_EXT_URL } from '@/fhir';
import { Questionnaire } from '../engine';
import { translatableTexts } from './translatableTexts';

type TranslationEntries = Record<string, string | undefined>;

/** A translation without the field `enabled` is enabled. */
type Translation = { language: string; entries?: TranslationEntries; enabled?: boolean };

export function translations({ resource }: Questionnaire): Translation[] {
  const extensions = Extension.getExtensions(resource, TRANSLATION_EXT_URL);
  return extensions.flatMap(({ valueObject }) => (valueObject as Translation | undefined) ?? []);
}

export function setTranslations({ resource }: Questionnaire, all: readonly Translation[]): void {
  resource.extension = [
    ...(Extension.removeExtensionFromArray(resource.extension, TRANSLATION_EXT_URL) ?? []),
    ...all.map((valueObject) => ({ url: TRANSLATION_EXT_URL, valueObject })),
  ];
}

const findTranslation = (questionnaire: Questionnaire, language: string) =>
  translations(questionnaire).find((translation) => translation.language === language);

export function isTranslationEnabled(questionnaire: Questionnaire, language: string): boolean {
  const translation = findTranslation(questionnaire, language);
  return translation !== undefined && translation.enabled !== false;
}

/**
 * Returns the texts of a questionnaire by their translation keys. If `questionnaire` is a
 * translated copy, pass the `original`, from which the keys are then taken.
 */
export function translationEntries(
  questionnaire: Questionnaire,
  original?: Questionnaire,
): TranslationEntries {
  const listed = translatableTexts(questionnaire, original).filter(({ isListed }) => isListed);
  return Object.fromEntries(listed.map(({ key, text }) => [key, text]));
}

/** Changes the questionnaire in place. A missing or empty entry leaves its text as it is. */
export function applyTranslation(
  questionnaire: Questionnaire,
  { language, entries }: Translation,
): void {
  questionnaire.resource.language = language;
  for (const { key, write } of translatableTexts(questionnaire)) {
    const text = entries?.[key];
    if (text) write(text);
  }
}

/**
 * Stores the texts of `translated`, a translated copy of the questionnaire, as its translation into
 * `language`. The translation is disabled until somebody enables it.
 */
export function importTranslation(
  questionnaire: Questionnaire,
  language: string,
  translated: RawQuestionnaire,
): void {
  const entries = translationEntries(new Questionnaire(translated), questionnaire);
  const others = translations(questionnaire).filter((other) => other.language !== language);
  setTranslations(questionnaire, [...others, { language, entries, enabled: false }]);
}

/** Returns a translated deep copy of the questionnaire. */
export function exportTranslation(
  questionnaire: Questionnaire,
  language: string,
): RawQuestionnaire {
  const translation = findTranslation(questionnaire, language);
  if (!translation) throw new Error(`no translation to ${language} defined`);
  const copy = new Questionnaire(JSON.parse(JSON.stringify(questionnaire.resource)));
  applyTranslation(copy, translation);
  return copy.resource;
}
