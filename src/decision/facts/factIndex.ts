import type { RawCoding } from '@/fhir';
import type { Fact } from './fact';

type Keys = readonly (string | undefined)[];

const codesOf = (codings: readonly RawCoding[] | undefined): Keys =>
  (codings ?? []).map(({ code }) => code);
const inLowerCase = (keys: Keys): Keys => keys.map((key) => key?.toLowerCase());

/** For each kind of search, the keys under which a fact is found. */
const keysOf = {
  source: ({ source }: Fact) => [source],
  linkId: ({ linkId }: Fact) => inLowerCase([linkId]),
  type: ({ data }: Fact) => inLowerCase([data.type ?? '']),
  questionnaireResponse: ({ questionnaireResponse }: Fact) => [questionnaireResponse?.reference],
  syncId: ({ resource }: Fact) => codesOf(resource.syncId),
  snomed: ({ resource }: Fact) => codesOf(resource.snomed),
  snomedGroup: ({ resource }: Fact) => codesOf(resource.snomedGroup),
  pell: ({ resource }: Fact) => inLowerCase(codesOf(resource.pellCode)),
  pellGroup: ({ resource }: Fact) => codesOf(resource.pellGroup),
} satisfies Record<string, (fact: Fact) => Keys>;

export type FactKey = keyof typeof keysOf;
type Lists = Map<string, Fact[]>;

/**
 * Finds facts by a key, such as their `linkId`. The facts are indexed only once for each kind of
 * key, since hundreds of rules search thousands of facts.
 */
export class FactIndex {
  readonly #facts: readonly Fact[];
  readonly #lists = new Map<FactKey, Lists>();

  constructor(facts: readonly Fact[]) {
    this.#facts = facts;
  }

  find(kind: FactKey, key: string): readonly Fact[] {
    let lists = this.#lists.get(kind);
    if (!lists) {
      lists = new Map();
      for (const fact of this.#facts) enter(lists, kind, fact);
      this.#lists.set(kind, lists);
    }
    return lists.get(key) ?? [];
  }

  add(fact: Fact): void {
    for (const [kind, lists] of this.#lists) enter(lists, kind, fact);
  }
}

function enter(lists: Lists, kind: FactKey, fact: Fact): void {
  for (const key of keysOf[kind](fact)) {
    if (key === undefined) continue;
    const list = lists.get(key);
    if (!list) lists.set(key, [fact]);
    // A fact can name the same code twice.
    else if (list.at(-1) !== fact) list.push(fact);
  }
}
