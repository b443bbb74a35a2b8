import {
  CODING_SYSTEM_SYNC_ID,
  CONFIRMATION_REQUIRED_EXT_URL,
  DATE_RANGE_EXT_URL,
  IS_INTRO_PAGE_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  OPTION_EXCLUSIVE_EXT_URL,
  type RawExtension,
  type RawQuestionnaireItem,
  SHORT_TEXT_EXT_URL,
} from '@/fhir';
import { getQuestionnaireItemType } from '@/questionnaire/model';

type Item = RawQuestionnaireItem;
type Settings = Partial<Omit<Item, 'linkId' | 'text' | 'type'>>;

export const page = (
  linkId: string,
  text: string,
  item: Item[],
  settings: Settings = {},
): Item => ({
  linkId,
  type: 'group',
  text,
  item,
  ...settings,
});

export const introPage = (linkId: string, text: string, item: Item[]): Item =>
  page(linkId, text, item, { extension: [{ url: IS_INTRO_PAGE_EXT_URL, valueBoolean: true }] });

/**
 * A prefilled questionnaire takes over earlier answers to questions with the same sync id, also
 * from other questionnaires.
 */
export const question = (
  linkId: string,
  type: string,
  text: string,
  { syncId = linkId, ...settings }: Settings & { syncId?: string } = {},
): Item => ({
  linkId,
  type,
  text,
  code: [{ system: CODING_SYSTEM_SYNC_ID, code: syncId, display: 'Sync ID' }],
  ...settings,
});

export const notice = (linkId: string, text: string): Item => ({ linkId, type: 'display', text });

export const options = (byCode: Record<string, string>) =>
  Object.entries(byCode).map(([code, display]) => ({ valueCoding: { code, display } }));

/** An option that deselects all others when it is chosen. */
export const exclusiveOption = (code: string, display: string) => ({
  valueCoding: {
    code,
    display,
    extension: [{ url: OPTION_EXCLUSIVE_EXT_URL, valueBoolean: true }],
  },
});

export const control = (name: string): RawExtension => ({
  url: ITEM_CONTROL_EXT_URL,
  valueString: name,
});

/** The setting of a question that accepts no date in the future. */
export const pastOnly = { extension: [{ url: DATE_RANGE_EXT_URL, valueString: 'pastonly' }] };

/**
 * A question whose input type has no item type of its own in FHIR. It is stored as a related item
 * type with an item control.
 */
export const controlQuestion = (
  linkId: string,
  name: string,
  text: string,
  {
    extension = [],
    type = getQuestionnaireItemType(name) ?? 'string',
    ...settings
  }: Settings & Pick<Item, 'type'> = {},
): Item => ({ linkId, type, text, ...settings, extension: [control(name), ...extension] });

export const shortText = (text: string): RawExtension => ({
  url: SHORT_TEXT_EXT_URL,
  valueString: text,
});

export const confirmAfter = (value: number, unit: string): RawExtension => ({
  url: CONFIRMATION_REQUIRED_EXT_URL,
  valueQuantity: { value, unit },
});
