/*
 * Wraps one stored record about a person so that rules can read, compare, search and store it in a
 * uniform way. The constructor merges the record with the question's fields into `resource`. The
 * getters here read from that object at each access, so a change by `toUnits` shows at once in
 * `value`, `data` and `hash`. Comparisons use the value that `extractValue` unwraps, whereas text
 * searches use the JSON of the stored value. `toFact` reads through the getters and so writes the
 * computed id, while `serialize` writes `resource` as it is.
 */
import { fromJS, is } from 'immutable';
import {
  CODING_SYSTEM_PELL,
  CODING_SYSTEM_SNOMED,
  type RawCoding,
  type RawExtension,
  type RawQuantity,
  type RawReference,
  withProperties,
} from '@/fhir';
import { compare } from './compare';
import { convertQuantity } from './convertQuantity';
import { extractValue } from './extractValue';
import type { Question } from './question';
import { sha256Text } from './sha256Text';

export type FactValue = { value?: unknown; type?: string; extension?: RawExtension[] };

/** A fact as it is stored, with fields copied from the question that it answers. */
export type RawFact = Partial<Omit<Question, 'resourceType' | 'option'>> & {
  resourceType?: string;
  source?: string;
  /** When the person gave the answer. `importedDate` is when the device created the fact. */
  assertedDate?: string;
  author?: RawReference;
  basedOn?: RawReference;
  importedDate?: string;
  qrCreatedDate?: string;
  questionnaireResponse?: RawReference;
  subject?: RawReference;
  data?: FactValue;
};

/** A fact from the app's state. An older version may have written it, so it is unchecked. */
export type StoredFact = Readonly<Record<string, unknown>>;

const leadingFields = [
  'source',
  'assertedDate',
  'author',
  'basedOn',
  'importedDate',
  'qrCreatedDate',
  'questionnaireResponse',
  'subject',
] as const;

/**
 * `toFact` reads each of these with `this[field]`, so a name added here must exist as a property
 * of `Fact` too.
 */
const storedFields = [
  'id',
  'resourceType',
  ...leadingFields,
  'data',
  'clinicalCategory',
  'description',
  'pellCode',
  'pellGroup',
  'linkId',
  'parentQuestion',
  'questionText',
  'questionnaire',
  'questionType',
  'snomed',
  'snomedGroup',
  'syncId',
] as const satisfies readonly (keyof RawFact)[];

class FactRecord {
  readonly resource: RawFact;

  /** The fields of `question` replace the stored copies, which may be outdated. */
  constructor(record: StoredFact, question?: Question) {
    // The spread makes a new top-level object, so `toUnits` can replace `data` without touching
    // `record`. Nested objects are still shared and must be replaced, not changed in place.
    this.resource = { ...record, ...(question && describe(question)) };
  }
}

/**
 * Drops falsy fields, so that a question without a `clinicalCategory` keeps the stored one. An
 * empty array is truthy and does replace the stored copy.
 */
function describe({ resourceType, id, option, ...fields }: Question): RawFact {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value));
}

/**
 * One thing that is known of a person: an answer, a field of their record, or the result of a
 * decision module.
 */
export class Fact extends withProperties(
  FactRecord,
  [
    ...leadingFields,
    'clinicalCategory',
    'description',
    'linkId',
    'parentQuestion',
    'questionText',
    'questionnaire',
    'questionType',
  ],
  {},
) {
  /**
   * `value` can be read but is not stored, since it is derived from `data`.
   */
  static readonly fields: readonly string[] = [...storedFields, 'value'];

  readonly resourceType = 'Fact';

  get id(): string {
    return this.hash;
  }

  /** Not cached, since it depends on the value, which `toUnits` can change. */
  get hash(): string {
    // The `data` getter fixes the order of its three keys, so their order in the record does not
    // affect the hash. A missing part becomes an empty text, because `JSON.stringify` returns
    // undefined for it.
    const parts = [this.source, this.data, this.subject, this.questionnaireResponse];
    return sha256Text(parts.map((part) => JSON.stringify(part) ?? '').join('-'));
  }

  get data(): FactValue {
    const { value, type, extension } = this.resource.data ?? {};
    return { value, type, extension };
  }

  get value(): unknown {
    return extractValue(this.resource.data?.value);
  }

  get assertedDateAsDate(): Date | undefined {
    // A missing date and an unreadable one both give an invalid date, whose `valueOf` is NaN.
    const date = new Date(this.assertedDate ?? '');
    return Number.isNaN(date.valueOf()) ? undefined : date;
  }

  get syncId(): RawCoding[] {
    return this.resource.syncId ?? [];
  }

  get snomed(): RawCoding[] {
    return inSystem(CODING_SYSTEM_SNOMED, this.resource.snomed);
  }

  get snomedGroup(): RawCoding[] {
    return inSystem(CODING_SYSTEM_SNOMED, this.resource.snomedGroup);
  }

  get pellCode(): RawCoding[] {
    return inSystem(CODING_SYSTEM_PELL, this.resource.pellCode);
  }

  get pellGroup(): RawCoding[] {
    return inSystem(CODING_SYSTEM_PELL, this.resource.pellGroup);
  }

  get hasCoding(): boolean {
    return this.snomed.length > 0 || this.pellCode.length > 0;
  }

  includesData(text: string): boolean {
    return this.includesAll([text]);
  }

  includesAll(texts: readonly string[]): boolean {
    // The JSON holds key names as well as values, so the text "code" matches a value that has a
    // `code` field.
    const json = this.#searchableData();
    return texts.every((text) => json.includes(text.toLowerCase()));
  }

  includesAny(texts: readonly string[]): boolean {
    const json = this.#searchableData();
    return texts.some((text) => json.includes(text.toLowerCase()));
  }

  /** Changes this fact's quantity, not the record that it was made from. */
  toUnits(unit: string): this {
    const { data } = this.resource;
    const quantity = data?.value as RawQuantity | undefined;
    const value = convertQuantity(quantity, unit);
    this.resource.data = { ...data, value: { ...quantity, value, unit } };
    return this;
  }

  /**
   * Compares by content, so arrays with equal elements match. Case is ignored only where the whole
   * value is a string: the stored value { code: "Yes" } is read as "yes" and equals "YES", but
   * strings inside a longer array must match exactly.
   */
  is(other: unknown): boolean {
    return is(fromJS(ignoreCase(this.value)), fromJS(ignoreCase(other)));
  }

  lt(other: unknown): boolean {
    return compare.lt(this.value, other);
  }

  gt(other: unknown): boolean {
    return compare.gt(this.value, other);
  }

  lte(other: unknown): boolean {
    return compare.lte(this.value, other);
  }

  gte(other: unknown): boolean {
    return compare.gte(this.value, other);
  }

  toFact(): RawFact {
    const entries = storedFields.map((field) => [field, this[field]] as const);
    return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
  }

  serialize(): string {
    return JSON.stringify(this.resource);
  }

  #searchableData(): string {
    return (JSON.stringify(this.resource.data?.value) ?? '').toLowerCase();
  }
}

/**
 * The given system replaces one that a coding already has. The codings are copied, so the stored
 * ones stay as they were.
 */
function inSystem(system: string, codings: RawCoding[] = []): RawCoding[] {
  return codings.map((coding) => ({ ...coding, system }));
}

const booleans = new Map([
  ['true', true],
  ['false', false],
]);

function ignoreCase(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  const text = value.toLowerCase();
  // With `||` instead of `??`, the text "false" would stay a string and not equal the boolean.
  return booleans.get(text) ?? text;
}
