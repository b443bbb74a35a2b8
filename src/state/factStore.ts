import type { Dispatch } from 'redux';
import { isModuleSource } from '@/fhir';
import { setFacts } from './appActions';
import type { FactRecord } from './covidAppState';

/** What decision support reads and fills while a self-check is evaluated. */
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

  /** Answers accumulate; a module's new result takes the place of its earlier one. */
  bulkInsert(facts: readonly FactRecord[]): void {
    const rerun = new Set(facts.map(({ source }) => source).filter(isModuleSource));
    this.#facts = [...this.#facts.filter(({ source }) => !rerun.has(source)), ...facts];
    if (!this.#incognito) this.#dispatch(setFacts(this.#facts));
  }
}
