/*
 * Holds a person's facts and lets rules narrow them step by step, then read or test what is left.
 * Searches by key go through `#search` or `#find` to an index that is built at the first lookup,
 * while the other filters test each fact in turn. Both end in `#select`, which passes the current
 * collection on as the source of the new one. Tests such as `is` and `gt` succeed when at least
 * one fact passes. With `require` set, the reading methods call `ensureNotEmpty` first, so an
 * empty selection raises an error instead of giving false or undefined.
 */
import { DateTime } from 'luxon';
import { isEqualCodingSet, type RawCoding, type RawReference } from '@/fhir';
import { Fact, type StoredFact } from './fact';
import { FactIndex, type FactKey } from './factIndex';
import { readDate } from './readDate';
import { readFacts } from './readFacts';
import { sortByDate } from './sortByDate';

type Search = { method: string; search: unknown };

/**
 * The facts about a person, in the order in which they were added. Filters return new collections
 * that share one search history, so that an error can name the search that found nothing.
 */
export class Facts implements Iterable<Fact> {
  readonly history: Search[];
  /** When true, methods that read from an empty collection throw an error. */
  require: boolean;
  readonly #facts: Fact[];
  #index?: FactIndex;

  /** With `source`, the facts are a selection from that collection and share its history. */
  constructor(facts: Iterable<Fact | StoredFact> = [], source?: Facts) {
    // A selection already holds `Fact` objects, so it is only copied, and a later `push` to either
    // collection does not reach the other. Without a source, `readFacts` has to turn stored
    // records into facts.
    this.#facts = source ? ([...facts] as Fact[]) : readFacts(facts);
    this.history = source?.history ?? [];
    // `require` is copied, unlike the shared history, so `setRequire` affects this collection and
    // later selections from it, but not earlier ones.
    this.require = source?.require ?? false;
  }

  [Symbol.iterator](): Iterator<Fact> {
    return this.#facts[Symbol.iterator]();
  }

  get length(): number {
    return this.#facts.length;
  }

  push(fact: Fact): void {
    this.#facts.push(fact);
    // The index reads the same array as this collection. Kinds of key that it has already listed
    // need this call, and the others pick up the fact from the array when they are first searched.
    this.#index?.add(fact);
  }

  setRequire(isRequired: boolean): this {
    this.require = isRequired;
    return this;
  }

  addHistory(method: string, search: unknown): void {
    this.history.push({ method, search });
  }

  ensureNotEmpty(): void {
    if (this.length > 0 || !this.require) return;
    const last = this.history.at(-1);
    // After an empty `bySnomed("123")`, the message is: Nothing found for "123"|snomed.
    throw new Error(last ? `Nothing found for "${last.search}"|${last.method}` : 'Nothing found');
  }

  filter(isWanted: (fact: Fact) => boolean): Facts {
    return this.#select(this.#facts.filter(isWanted));
  }

  concat(others: Iterable<Fact>): Facts {
    return this.#select([...this, ...others]);
  }

  /** For each question its oldest fact, the oldest of all first. */
  earliest(): Facts {
    return this.#onePerQuestion('oldestFirst');
  }

  /** For each question its newest fact, the newest of all first. */
  latest(): Facts {
    return this.#onePerQuestion('newestFirst');
  }

  /** The value that all the facts share, or an array of their values if these differ. */
  value(): unknown {
    this.ensureNotEmpty();
    // The set merges equal numbers and strings but not separate objects with equal content. Values
    // 5 and 5 give 5, values 5 and 7 give [5, 7], and an empty collection gives undefined unless
    // `require` is set.
    const values = [...new Set(this.#facts.map(({ value }) => value))];
    return values.length > 1 ? values : values[0];
  }

  first(): Fact | undefined {
    this.ensureNotEmpty();
    return this.#facts[0];
  }

  notNull(): Facts {
    // Looks at the stored value, so a quantity of 0 is kept here, whereas `positive` looks at the
    // unwrapped value and drops it.
    return this.filter(({ data }) => data.value !== null && data.value !== undefined);
  }

  positive(): Facts {
    return this.filter(({ value }) => Boolean(value));
  }

  since(date: unknown): Facts {
    this.addHistory('since', date);
    const start = readDate(date).valueOf();
    // A missing date parses to NaN, and a comparison with NaN is false, so facts without a date
    // are dropped. A fact from exactly the start is dropped as well.
    return this.filter(({ assertedDate }) => Date.parse(assertedDate ?? '') > start);
  }

  /** Returns the facts of a recent period, such as "3 days" or "12weeks". */
  within(text: string): Facts {
    this.addHistory('within', text);
    // "12weeks" gives the amount "12" and the unit "weeks", which becomes the key of the duration
    // for Luxon. Text after the unit is ignored.
    const [, amount, unit] = /^\s*(\d+)\s*([a-z]+)/i.exec(text) ?? [];
    if (!amount || !unit) throw new Error(`"${text}" is no length of time`);
    return this.since(DateTime.now().minus({ [unit]: Number(amount) }));
  }

  bySource(source: string): Facts {
    return this.#search('source', source);
  }

  byLinkId(linkId: string): Facts {
    // The index keeps link ids, types and Pell codes in lower case, so these searches must pass a
    // lower-case key. The history keeps the spelling that the caller used.
    return this.#search('linkId', linkId, linkId.toLowerCase());
  }

  byType(type: string): Facts {
    return this.#search('type', type, type.toLowerCase());
  }

  byQuestionnaireResponse({ reference = '' }: RawReference): Facts {
    return this.#search('questionnaireResponse', reference);
  }

  bySyncId(code: string): Facts {
    return this.#search('syncId', code);
  }

  bySyncIds(codings: readonly RawCoding[]): Facts {
    const lists = codings.map(({ code = '' }) => this.#find('syncId', code));
    const [only = [], ...others] = lists.filter(({ length }) => length > 0);
    if (others.length === 0) return this.#select(only);
    // The lists can overlap and each has its own order. Filtering this collection by their union
    // gives each fact once and in the original order: if one code finds the third fact and another
    // the first and third, the result is first, third.
    const found = new Set([only, ...others].flat());
    return this.filter((fact) => found.has(fact));
  }

  bySnomed(code: string): Facts {
    return this.#search('snomed', code);
  }

  bySnomedGroup(code: string): Facts {
    return this.#search('snomedGroup', code);
  }

  byPell(code: string): Facts {
    return this.#search('pell', code, code.toLowerCase());
  }

  byPellGroup(code: string): Facts {
    return this.#search('pellGroup', code);
  }

  bySnomedPell(snomedCode: string, pellCode: string): Facts {
    this.addHistory('snomedPell', `snomedCode: ${snomedCode}, pellCode: ${pellCode}`);
    // Keeps only facts that have both codes. `#find` is used instead of `#search` so that the
    // history gets one entry for the pair.
    const ofPell = new Set(this.#find('pell', pellCode.toLowerCase()));
    return this.#select(this.#find('snomed', snomedCode).filter((fact) => ofPell.has(fact)));
  }

  bySnomedTerm(text: string): Facts {
    this.addHistory('snomedTerm', text);
    return this.filter(({ snomed }) => hasTerm(snomed, text));
  }

  byPellTerm(text: string): Facts {
    this.addHistory('pellTerm', text);
    return this.filter(({ pellCode }) => hasTerm(pellCode, text));
  }

  byText(text: string): Facts {
    this.addHistory('text', text);
    return this.filter(({ description, questionText }) =>
      includes(`${description?.en ?? ''}${questionText?.en ?? ''}`, text),
    );
  }

  exactCoding(codings: readonly RawCoding[]): Facts {
    return this.filter(({ snomed, pellCode }) =>
      isEqualCodingSet([...snomed, ...pellCode], codings),
    );
  }

  withoutCoding(): Facts {
    return this.filter(({ hasCoding }) => !hasCoding);
  }

  /** Counts each element separately where the value of a fact is an array. */
  countItems(): number {
    // Values ["a", "b"] and 5 count as 3. An empty array adds nothing, but a fact without a value
    // still counts as 1.
    return this.#facts.reduce(
      (count, { data }) => count + (Array.isArray(data.value) ? data.value.length : 1),
      0,
    );
  }

  /** Converts copies of the facts, so that other rules still read the original unit. */
  toUnits(unit: string): Facts {
    this.ensureNotEmpty();
    return new Facts(this.#facts.map(({ resource }) => new Fact(resource).toUnits(unit)));
  }

  includesData(text: string): boolean {
    return this.#some((fact) => fact.includesData(text));
  }

  includesAll(texts: readonly string[]): boolean {
    return this.#some((fact) => fact.includesAll(texts));
  }

  includesAny(texts: readonly string[]): boolean {
    return this.#some((fact) => fact.includesAny(texts));
  }

  is(value: unknown): boolean {
    return this.#some((fact) => fact.is(value));
  }

  lt(value: unknown): boolean {
    return this.#some((fact) => fact.lt(value));
  }

  gt(value: unknown): boolean {
    return this.#some((fact) => fact.gt(value));
  }

  lte(value: unknown): boolean {
    return this.#some((fact) => fact.lte(value));
  }

  gte(value: unknown): boolean {
    return this.#some((fact) => fact.gte(value));
  }

  #find(kind: FactKey, key: string): readonly Fact[] {
    // The index gets the array itself, not a copy, which `push` relies on.
    this.#index ??= new FactIndex(this.#facts);
    return this.#index.find(kind, key);
  }

  #search(kind: FactKey, search: string, key = search): Facts {
    this.addHistory(kind, search);
    return this.#select(this.#find(kind, key));
  }

  #select(facts: readonly Fact[]): Facts {
    return new Facts(facts, this);
  }

  #some(test: (fact: Fact) => boolean): boolean {
    this.ensureNotEmpty();
    // Since one passing fact is enough, values 3 and 8 make both `lt(5)` and `gt(5)` true.
    return this.#facts.some(test);
  }

  #onePerQuestion(order: 'oldestFirst' | 'newestFirst'): Facts {
    this.ensureNotEmpty();
    const questions = new Map<string | undefined, Fact>();
    // The facts come in the wanted order, so the first one seen for a `linkId` is the one to keep.
    // Facts without a `linkId` share one key and count as a single question.
    for (const fact of sortByDate(this.#facts, order)) {
      if (!questions.has(fact.linkId)) questions.set(fact.linkId, fact);
    }
    return new Facts(questions.values());
  }
}

const includes = (text: string, part: string) => text.toLowerCase().includes(part.toLowerCase());

const hasTerm = (codings: readonly RawCoding[], text: string) =>
  codings.some(({ display = '' }) => includes(display, text));
