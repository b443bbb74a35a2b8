import {
  alwaysArray,
  CLINICAL_CAT_EXT_URL,
  Extension,
  ITEM_CONFIG_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  SCHEMA_VERSION_EXT_URL,
  SUMMARIZED_QUESTIONS_EXT_URL,
  SUMMARY_CONFIG_EXT_URL,
  SUMMARY_CONFIG_V2_EXT_URL,
} from '@/fhir';
import { expectedAnswer } from './enableWhen';

// Each function migrates a questionnaire to the next schema version, starting from version 0.
const migrations: readonly ((questionnaire: RawQuestionnaire) => void)[] = [
  ({ item }) => fixQuestions(item),
  fixQuestionnaire,
];

const CURRENT_QUESTIONNAIRE_SCHEMA_VERSION = migrations.length;

/** Migrates a stored questionnaire in place. Returns false if it was already up to date. */
export function migrateQuestionnaireSchema(questionnaire: RawQuestionnaire): boolean {
  const stored = Extension.getExtension(questionnaire, SCHEMA_VERSION_EXT_URL);
  const version = stored?.valueInteger ?? 0;
  if (version >= CURRENT_QUESTIONNAIRE_SCHEMA_VERSION) return false;

  for (const migrate of migrations.slice(version)) migrate(questionnaire);
  const current = {
    url: SCHEMA_VERSION_EXT_URL,
    valueInteger: CURRENT_QUESTIONNAIRE_SCHEMA_VERSION,
  };
  if (stored) Object.assign(stored, current);
  else Extension.setExtension(questionnaire, current);
  return true;
}

function fixQuestions(items: readonly RawQuestionnaireItem[] = []): void {
  for (const item of items) {
    fixRequired(item);
    fixEnableWhen(item);
    if (Extension.getExtension(item, SUMMARIZED_QUESTIONS_EXT_URL)) item.type = 'display';
    if (item.type === 'question') fixMembers(item);
    fixProcedure(item);
    fixQuestions(item.item);
  }
}

/** Groups and display items cannot be answered, so they must not be required. */
function fixRequired(item: RawQuestionnaireItem): void {
  if (item.type === 'group' || item.type === 'display') delete item.required;
}

function fixEnableWhen(item: RawQuestionnaireItem): void {
  if (!item.enableWhen) return;
  item.enableWhen = [...alwaysArray(item.enableWhen)];
  for (const condition of item.enableWhen) {
    // matchEnableWhen would check hasAnswer alone and ignore the more specific answer.
    if (expectedAnswer(condition)) delete condition.hasAnswer;
  }
}

/** Only the composite question has conditions and a category, never its members. */
function fixMembers(question: RawQuestionnaireItem): void {
  const { item: members = [] } = question;
  const categories = members.map((member) =>
    Extension.getExtensionValue<string>(member, CLINICAL_CAT_EXT_URL),
  );
  const [category] = categories;
  if (
    category &&
    categories.every(Boolean) &&
    !Extension.getExtension(question, CLINICAL_CAT_EXT_URL)
  ) {
    Extension.setExtension(question, { url: CLINICAL_CAT_EXT_URL, valueString: category });
  }
  for (const member of members) releaseMember(member);
}

function releaseMember(member: RawQuestionnaireItem): void {
  Extension.removeExtension(member, CLINICAL_CAT_EXT_URL);
  delete member.enableWhen;
  for (const inner of member.item ?? []) releaseMember(inner);
}

/** The variant "evch" of the procedure input was formerly a separate input control. */
function fixProcedure(item: RawQuestionnaireItem): void {
  const control = Extension.getExtension(item, ITEM_CONTROL_EXT_URL);
  if (control?.valueString !== 'evchProcedure') return;
  control.valueString = 'procedure';
  const config = Extension.getExtensionValue<object>(item, ITEM_CONFIG_EXT_URL);
  Extension.setExtension(item, {
    url: ITEM_CONFIG_EXT_URL,
    valueObject: { ...config, procedureType: 'evch' },
  });
}

const sectionNames: Partial<Record<string, string>> = {
  Medication: 'Current Medications',
  Specialists: 'Specialists',
  Surgery: 'Surgery History',
};

type Summary = { sections?: { component?: string; name?: string }[] };

/** Summary sections were formerly identified by `component`. Sets the `name` that replaced it. */
function fixQuestionnaire(questionnaire: RawQuestionnaire): void {
  const summaries = [SUMMARY_CONFIG_EXT_URL, SUMMARY_CONFIG_V2_EXT_URL]
    .flatMap((url) => Extension.getExtensions(questionnaire, url))
    .map(({ valueObject }) => valueObject as Summary | undefined);
  for (const section of summaries.flatMap((summary) => summary?.sections ?? [])) {
    const name = sectionNames[section.component ?? ''];
    if (name) section.name = name;
  }
}
