import type { Dispatch } from 'redux';
import { isModuleSource } from '@/fhir';
import { setFacts } from './appActions';
import type { FactRecord } from './covidAppState';

/** Holds the facts that decision support reads and adds while it evaluates a self-check. */
export class FactStore {
  #facts: readonly FactRecord[];
  readonly #dispatch: Dispatch;
  readonly #incognito: boolean;

  constructor(facts: readonly FactRecord[], dispatch: Dispatch, incognito = false) {
    this.#facts = facts;
    this.#dispatch = dispatch;
    this.#incognito = incognito;
  }

  all(): readonly FactRecord[] {
    return this.#facts;
  }

  /** Adds facts. The results of a module replace its earlier ones, while answers accumulate. */
  bulkInsert(facts: readonly FactRecord[]): void {
    // Each change stores all facts again, which takes a phone a while.
    if (facts.length === 0) return;
    const rerun = new Set(facts.map(({ source }) => source).filter(isModuleSource));
    this.#facts = [...this.#facts.filter(({ source }) => !rerun.has(source)), ...facts];
    if (!this.#incognito) this.#dispatch(setFacts(this.#facts));
  }
}
