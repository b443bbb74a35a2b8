import {
  CODING_SYSTEM_SYNC_ID,
  CONFIRM_EXPIRE_IF_EXT_URL,
  DEFAULT_DATE_EXT_URL,
  Extension,
  HIDDEN_QUESTION_EXT_URL,
  IS_INTRO_PAGE_EXT_URL,
  ITEM_CONFIG_EXT_URL,
  ITEM_GROUP_EXT_URL,
  type RawCodeableConcept,
  type RawCoding,
  type RawQuantity,
  type RawQuestionnaireItem,
  type RawReference,
  type RawValues,
  type Referable,
  Reference,
} from '@/fhir';
import { ItemControlTypes, isItemControl } from './itemControls';
import { ownExtension } from './itemProperties';
import { ItemSettings } from './itemSettings';
import { isItemType } from './itemTypes';
import { type ProcedureType, procedureTypeOf } from './procedureTypeOf';
import {
  buildDefaultFormat,
  readSummaryFormats,
  type SummaryFormat,
  writeSummaryFormats,
} from './summaryFormats';

/** Data about an answer apart from its value. A time is an ISO string or a Date. */
export type AnswerMetadata = {
  updatedAt?: string | Date | null;
  expiredAt?: string | Date | null;
  confirmationRequired?: boolean | null;
};

const customRepeatingTypes: readonly string[] = [
  'choice',
  'language',
  'open-select',
  'checkbox',
  'open-checkbox',
  'checkbox-select',
  'medicationList',
  'immunizationList',
];

/**
 * One item of a questionnaire. Functions that also need answers, validators or conditions are not
 * methods of this class, but are in other folders: `buildEmptyAnswer`, `getErrors`, `isEnabled`.
 */
export class QuestionItem extends ItemSettings {
  /** Absent when the item cannot have members. */
  readonly item?: readonly QuestionItem[];
  /** The item that this one is a member of. */
  readonly parent?: QuestionItem;

  constructor(resource: RawQuestionnaireItem, parent?: QuestionItem) {
    super(resource);
    this.parent = parent;
    this.item = resource.item?.map((member) => new QuestionItem(member, this));
  }

  static fromFhir(resource: RawQuestionnaireItem): QuestionItem {
    return new QuestionItem(resource);
  }

  /** Empty for the members of composite inputs. */
  get linkId(): string {
    return this.resource.linkId ?? '';
  }

  /** The FHIR item type. `inputType` is more specific. */
  get type(): string | undefined {
    return this.resource.type;
  }

  get initial(): Partial<RawValues> | undefined {
    return this.resource.initial;
  }

  get text(): string | undefined {
    return this.resource.text;
  }

  set text(text: string | undefined) {
    if (this.type === 'display') renameSummary(this.summaryFormatting, this.text, text);
    this.resource.text = text;
  }

  /** Whether the item or a group around it has conditions. */
  get isConditional(): boolean {
    return Boolean(this.enableWhen?.length || this.parent?.isConditional);
  }

  get required(): boolean {
    return this.resource.required === true;
  }

  set required(isRequired: boolean) {
    setFlag(this.resource, 'required', isRequired);
  }

  get repeats(): boolean {
    return this.resource.repeats === true;
  }

  set repeats(doesRepeat: boolean) {
    setFlag(this.resource, 'repeats', doesRepeat);
  }

  /** Codes that the same question also has in other questionnaires, to reuse its answers. */
  get syncIds(): string[] {
    return (this.resource.code ?? [])
      .filter(({ system }) => system === CODING_SYSTEM_SYNC_ID)
      .flatMap(({ code }) => code ?? []);
  }

  set syncIds(syncIds: readonly string[] | undefined) {
    const codes = [
      ...(this.resource.code ?? []).filter(({ system }) => system !== CODING_SYSTEM_SYNC_ID),
      ...(syncIds ?? []).map((code) => ({
        code,
        system: CODING_SYSTEM_SYNC_ID,
        display: 'Sync ID',
      })),
    ];
    if (codes.length > 0) this.resource.code = codes;
    else delete this.resource.code;
  }

  get options(): RawCoding[] | undefined {
    return this.resource.option?.flatMap(({ valueCoding }) => valueCoding ?? []);
  }

  set options(options: readonly RawCoding[] | undefined) {
    delete this.resource.options;
    if (options) this.resource.option = options.map((valueCoding) => ({ valueCoding }));
    else delete this.resource.option;
  }

  /** The value set that holds the options. */
  get predefinedOptions(): RawReference | undefined {
    return this.resource.options;
  }

  set predefinedOptions(valueSet: Referable) {
    delete this.resource.option;
    this.resource.options = Reference.to(valueSet);
  }

  get isCompositeQuestion(): boolean {
    return Boolean(this.resource.item);
  }

  /** Whether a single input accepts several answers. Otherwise, each answer has its own input. */
  get isCustomRepeating(): boolean {
    return customRepeatingTypes.includes(this.inputType);
  }

  /** Determines the input component, the validators and the format of the answer. */
  get inputType(): string {
    const { type = '', inputControl } = this;
    if (this.summarizedQuestions) return 'summary';
    if (type === 'display' && this.linkedQuestionIds) return 'linked';
    if (type !== 'open-choice') return inputControl || type;
    if (inputControl === 'language') return 'language';
    return inputControl === 'checkbox' || inputControl === 'open-checkbox'
      ? 'open-checkbox'
      : 'open-select';
  }

  set inputType(inputType: string) {
    if (isItemControl(inputType)) {
      this.resource.type = ItemControlTypes[inputType].fhir;
      this.inputControl = inputType;
    } else if (isItemType(inputType)) {
      this.resource.type = inputType;
      this.inputControl = undefined;
    } else {
      throw new Error(`unsupported set of inputType ${inputType}`);
    }
  }

  get procedureType(): ProcedureType | null {
    return this.inputType === 'procedure' ? procedureTypeOf(this.config) : null;
  }

  /** Settings for the question's input and layout, by their keys. */
  get config(): Record<string, unknown> | undefined {
    return Extension.getExtensionValue(this.resource, ITEM_CONFIG_EXT_URL);
  }

  set config(config: Record<string, unknown> | undefined) {
    if (!config) return;
    Extension.setExtension(this.resource, { url: ITEM_CONFIG_EXT_URL, valueObject: config });
  }

  get itemGroup(): RawCodeableConcept | undefined {
    return ownExtension(this.resource, ITEM_GROUP_EXT_URL)?.valueCodeableConcept;
  }

  set itemGroup(group: RawCodeableConcept | undefined) {
    if (!group) return;
    Extension.setExtension(this.resource, { url: ITEM_GROUP_EXT_URL, valueCodeableConcept: group });
  }

  get isIntroPage(): boolean {
    return Boolean(Extension.getExtensionValue(this.resource, IS_INTRO_PAGE_EXT_URL));
  }

  get hidden(): boolean {
    const setting = ownExtension(this.resource, HIDDEN_QUESTION_EXT_URL);
    return String(setting?.valueString) === 'true' || setting?.valueBoolean === true;
  }

  set hidden(isHidden: boolean) {
    if (isHidden) {
      Extension.setExtension(this.resource, { url: HIDDEN_QUESTION_EXT_URL, valueBoolean: true });
    } else {
      Extension.removeExtension(this.resource, HIDDEN_QUESTION_EXT_URL);
    }
  }

  /** Whether the input starts with today's date. */
  get defaultDate(): boolean {
    return ownExtension(this.resource, DEFAULT_DATE_EXT_URL)?.valueBoolean ?? false;
  }

  set defaultDate(startsToday: boolean) {
    Extension.setExtension(this.resource, { url: DEFAULT_DATE_EXT_URL, valueBoolean: startsToday });
  }

  /** If set, only an answer with this value expires or must be confirmed. */
  get confirmExpireIf(): Partial<RawValues> | undefined {
    const setting = ownExtension(this.resource, CONFIRM_EXPIRE_IF_EXT_URL);
    if (!setting) return undefined;
    const { url, ...answer } = setting;
    return answer;
  }

  set confirmExpireIf(answer: Partial<RawValues> | undefined) {
    const url = CONFIRM_EXPIRE_IF_EXT_URL;
    if (answer) Extension.setExtension(this.resource, { ...answer, url });
    else Extension.removeExtension(this.resource, url);
  }

  get expireAfter(): RawQuantity | undefined {
    return this.expiration;
  }

  get confirmAfter(): RawQuantity | undefined {
    return this.confirmationRequired;
  }

  get summaryFormatting(): SummaryFormat[] {
    return readSummaryFormats(this.resource, this.shortText);
  }

  set summaryFormatting(formats: readonly SummaryFormat[] | undefined) {
    writeSummaryFormats(this.resource, formats);
  }

  get summaryFormattingOrDefault(): SummaryFormat[] {
    const formats = this.summaryFormatting;
    return formats.length > 0 ? formats : [{ format: this.defaultFormat() }];
  }

  defaultFormat(): (string | number)[] {
    return buildDefaultFormat(this.text, this.shortText);
  }

  get hiddenInSummary(): boolean {
    if (this.inputType === 'summary') return false;
    if (this.type !== 'display') return this.hidden;
    const formats = this.summaryFormatting;
    const isOmitted = formats.length === 1 && formats[0]?.format === null;
    return this.inputType !== 'display' || formats.length === 0 || isOmitted;
  }

  /** Whether the answer was copied from an earlier response and is still to be confirmed. */
  isUnconfirmed(metadata: AnswerMetadata | null | undefined): boolean {
    const { value, unit } = this.confirmAfter ?? {};
    return Boolean(metadata?.updatedAt && value && unit && metadata.confirmationRequired);
  }

  isExpired(metadata: AnswerMetadata | null | undefined): boolean {
    return Boolean(metadata && !metadata.updatedAt && metadata.expiredAt);
  }

  /** Visits this item and then the items inside it, at every depth. */
  forEach(visit: (item: QuestionItem) => void): void {
    visit(this);
    for (const member of this.item ?? []) member.forEach(visit);
  }

  /** Like `forEach`, but skips items whose answers are part of their parent's answer. */
  forEachWithoutRepeatingCompositeChildren(visit: (item: QuestionItem) => void): void {
    visit(this);
    if (this.type === 'question') return;
    for (const member of this.item ?? []) member.forEachWithoutRepeatingCompositeChildren(visit);
  }
}

/**
 * If a display item's summary consists only of the text `before`, replaces that text with `after`.
 */
function renameSummary(formats: SummaryFormat[], before?: string, after = ''): void {
  const [only, ...others] = formats;
  if (!only?.format || only.condition || others.length > 0) return;
  if (only.format.length === 1 && only.format[0] === before) only.format[0] = after;
}

function setFlag(item: RawQuestionnaireItem, flag: 'required' | 'repeats', isSet: boolean): void {
  if (isSet) item[flag] = true;
  else delete item[flag];
}
