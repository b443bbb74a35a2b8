/*
 * Reads the summaries of a questionnaire from the first of three sources that it has. The newer
 * extensions win and are returned as stored. Next comes the older single configuration, which is
 * split into a default and a demographic summary. Failing both, sections are made from the
 * categories of the questions. The template extension sets the type only for the last two.
 */
import { Extension } from '../base/extension';
import type { RawReference } from '../base/raw';
import {
  CLINICAL_CAT_EXT_URL,
  SUMMARY_CONFIG_EXT_URL,
  SUMMARY_CONFIG_V2_EXT_URL,
  SUMMARY_TEMPLATE_EXT_URL,
} from './questionnaireExtensionUrls';
import type { RawQuestionnaire, RawQuestionnaireItem } from './rawQuestionnaire';

export type SummarySection = {
  id?: string;
  name?: string;
  showOnDemographicSummaryPage?: boolean;
  params?: { decisionSupportModules?: RawReference[]; questions?: string[] };
};

export type SummaryConfiguration = {
  name?: string;
  /** Name of the template that renders the summary. */
  type?: string;
  sections?: SummarySection[];
};

/** Returns the configured summaries, or else one summary with a section for each category. */
export function readSummaryConfigurations(questionnaire: RawQuestionnaire): SummaryConfiguration[] {
  const configured = Extension.getExtensions(questionnaire, SUMMARY_CONFIG_V2_EXT_URL);
  if (configured.length) {
    return configured.flatMap(({ valueObject }) => (valueObject as SummaryConfiguration) ?? []);
  }

  const type = Extension.getExtensionValue<string>(questionnaire, SUMMARY_TEMPLATE_EXT_URL);
  const older = Extension.getExtensionValue<SummaryConfiguration>(
    questionnaire,
    SUMMARY_CONFIG_EXT_URL,
  );
  // An older configuration without `sections` counts as absent, and the categories are used
  // instead.
  if (older?.sections) {
    const isDemographic = (section: SummarySection) => section.showOnDemographicSummaryPage;
    const demographics = older.sections.filter(isDemographic);
    const sections = older.sections.filter((section) => !isDemographic(section));
    // The spread comes first so that the properties after it replace the stored ones; without a
    // template, `type` becomes undefined. The default summary is returned even with no sections
    // left, the demographic one only if it has some.
    return [
      { ...older, name: 'default', type, sections },
      ...(demographics.length ? [{ name: 'demographics', type, sections: demographics }] : []),
    ];
  }

  // A Set keeps the order of first occurrence, so Travel, Symptoms, Travel gives two sections. If
  // no category remains, the result is still one summary, with empty sections.
  const categories = new Set(categoriesOf(questionnaire.item).filter(Boolean));
  return [{ name: 'default', type, sections: [...categories].map((name) => ({ name })) }];
}

/**
 * Lists the category of a question before those of its children. The default for `items` ends the
 * recursion at questions without children.
 */
function categoriesOf(items: readonly RawQuestionnaireItem[] = []): string[] {
  return items.flatMap((item) => [
    Extension.getExtensionValue<string>(item, CLINICAL_CAT_EXT_URL) ?? '',
    ...categoriesOf(item.item),
  ]);
}
