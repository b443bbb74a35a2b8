/*
 * Gives access by link id to the items of a questionnaire and of a response to it. The constructor
 * flattens both item trees into maps; `setLinkId` then selects the item that the getters read.
 * Texts, codes and extensions come from the questionnaire, answers and their metadata from the
 * response. Either may be absent, in which case its getters return undefined or an empty list.
 */
import {
  CLINICAL_CAT_EXT_URL,
  CODING_SYSTEM_PELL,
  CODING_SYSTEM_SNOMED,
  CODING_SYSTEM_SYNC_ID,
  CONFIRM_EXPIRE_IF_EXT_URL,
  CONFIRMATION_REQUIRED_EXT_URL,
  Extension,
  ITEM_CONTROL_EXT_URL,
  ITEM_GROUP_EXT_URL,
  QUESTION_EXPIRATION_EXT_URL,
  type RawCodeableConcept,
  type RawCoding,
  type RawQuantity,
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  type RawQuestionnaireResponse,
  type RawResponseItem,
  SHORT_TEXT_EXT_URL,
} from '@/fhir';

type Options = { qnr?: RawQuestionnaire; response?: RawQuestionnaireResponse; linkId?: string };

/** A cursor over a questionnaire and its response. The getters read the items of the current link id. */
export class QuestionnaireItemAccessor {
  readonly #response?: RawQuestionnaireResponse;
  /** By link id, parents before their children. */
  readonly questionItems: ReadonlyMap<string, RawQuestionnaireItem>;
  /**
   * Unlike `questionItems` this map can be changed, because `setResponseItem` adds and replaces
   * items.
   */
  readonly responseItems: Map<string, RawResponseItem>;
  linkId?: string;

  constructor({ qnr, response, linkId }: Options = {}) {
    this.#response = response;
    this.questionItems = indexItems(qnr?.item);
    this.responseItems = indexItems(response?.item);
    this.linkId = linkId;
  }

  get questionItem(): RawQuestionnaireItem | undefined {
    return this.questionItems.get(this.linkId ?? '');
  }

  get responseItem(): RawResponseItem | undefined {
    return this.responseItems.get(this.linkId ?? '');
  }

  /**
   * Returns the accessor itself so that calls can be chained. Results of getters that were called
   * earlier do not follow the new link id.
   */
  setLinkId(linkId: string | undefined): this {
    this.linkId = linkId;
    return this;
  }

  /**
   * Files the item under its own link id, not under the current one. Only the map changes; the
   * item tree of the response stays as it was.
   */
  setResponseItem(item: RawResponseItem): void {
    this.responseItems.set(item.linkId ?? '', item);
  }

  /**
   * The new item is returned but not stored; that takes a call of `setResponseItem`. The `text`
   * key is left out if the question has no text.
   */
  buildEmptyResponseItem(): RawResponseItem {
    const text = this.getText();
    return { linkId: this.linkId, ...(text && { text }) };
  }

  getPatient = () => this.#response?.subject;
  getAuthor = () => this.#response?.author;
  /**
   * A response can be based on several requests, of which the first is used.
   */
  getBasedOn = () => this.#response?.basedOn?.[0];
  getAssertedAt = () => this.#response?.meta?.lastUpdated;
  getCreatedAt = () => this.#response?.meta?.created;
  getAnswer = () => this.responseItem?.answer;

  getText = () => this.questionItem?.text;
  getOption = () => this.questionItem?.option;
  /** The link id of the question that enables this one. */
  getParentId = () => this.questionItem?.enableWhen?.[0]?.question;
  /**
   * Looks the parent up directly in the map, so the cursor stays on the current question.
   */
  getParentText = () => this.questionItems.get(this.getParentId() ?? '')?.text;

  /** The input control, else the FHIR item type. */
  getType(): string | undefined {
    const control = Extension.getExtension(this.questionItem ?? {}, ITEM_CONTROL_EXT_URL);
    // `||` makes an empty text fall through to the next source, which `??` would not do.
    return control?.valueString || control?.valueCodableConcept?.text || this.questionItem?.type;
  }

  /**
   * `linkId` allows a look at the options of another question without moving the cursor.
   */
  getOptionDisplay(code: string, linkId = this.linkId): string | undefined {
    const options = this.questionItems.get(linkId ?? '')?.option;
    return options?.find(({ valueCoding }) => valueCoding?.code === code)?.valueCoding?.display;
  }

  /**
   * By default the codings come without their system, since the caller has just named it;
   * `withSystem` keeps it.
   */
  getCoding(system: string, withSystem?: boolean): RawCoding[] {
    return ofSystem(this.questionItem?.code, system, withSystem);
  }

  getSnomed = (withSystem?: boolean) => this.getCoding(CODING_SYSTEM_SNOMED, withSystem);
  getSyncIds = (withSystem?: boolean) => this.getCoding(CODING_SYSTEM_SYNC_ID, withSystem);
  getPellCode = (withSystem?: boolean) => this.getCoding(CODING_SYSTEM_PELL, withSystem);
  getSnomedGroup = (withSystem?: boolean) =>
    ofSystem(this.#group(), CODING_SYSTEM_SNOMED, withSystem);
  getPellGroup = (withSystem?: boolean) => ofSystem(this.#group(), CODING_SYSTEM_PELL, withSystem);
  hasCoding = () => Boolean(this.questionItem?.code?.length);
  hasSnomed = () => this.getSnomed().length > 0;
  hasSyncId = () => this.getSyncIds().length > 0;

  getShortText = () => this.#extension<string>(SHORT_TEXT_EXT_URL);
  getClinicalCategory = () => this.#extension<string>(CLINICAL_CAT_EXT_URL);
  getQuestionExpiry = () => this.#extension<RawQuantity>(QUESTION_EXPIRATION_EXT_URL);
  getConfirmationRequired = () => this.#extension<RawQuantity>(CONFIRMATION_REQUIRED_EXT_URL);
  getConfirmExpireIf = () => this.#extension<boolean>(CONFIRM_EXPIRE_IF_EXT_URL);

  /**
   * Group codes are in an extension, not in the item's own `code`. One concept can hold SNOMED and
   * Pell codings side by side, so the callers filter it by system.
   */
  #group(): RawCoding[] | undefined {
    return this.#extension<RawCodeableConcept>(ITEM_GROUP_EXT_URL)?.coding;
  }

  /**
   * The type parameter is a promise by the caller about the extension's value; nothing checks it
   * at run time.
   */
  #extension<Value>(url: string): Value | undefined {
    return Extension.getExtensionValue<Value>(this.questionItem ?? {}, url);
  }
}

function indexItems<Item extends { linkId?: string; item?: Item[] }>(
  items: readonly Item[] | undefined,
  index = new Map<string, Item>(),
): Map<string, Item> {
  for (const item of items ?? []) {
    // Items without a link id share the empty key, which is also what a cursor without a link id
    // reads. If a link id occurs twice, the later item replaces the earlier one.
    index.set(item.linkId ?? '', item);
    indexItems(item.item, index);
  }
  return index;
}

function ofSystem(
  codings: readonly RawCoding[] | undefined,
  wanted: string,
  withSystem = false,
): RawCoding[] {
  // Builds new objects, so other properties of a coding, such as extensions, do not reach the
  // facts.
  return (codings ?? [])
    .filter(({ system }) => system === wanted)
    .map(({ code, display, system }) => ({ code, display, ...(withSystem && { system }) }));
}
