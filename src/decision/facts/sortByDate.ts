import type { Fact } from './fact';

/**
 * Facts without `assertedDate`, such as the result of a module that did not trigger, are sorted by
 * `importedDate`.
 */
export function sortByDate(facts: readonly Fact[], order: 'oldestFirst' | 'newestFirst'): Fact[] {
  const direction = order === 'oldestFirst' ? 1 : -1;
  return facts
    .map((fact) => {
      const imported = readTime(fact.importedDate) ?? 0;
      return { fact, imported, asserted: readTime(fact.assertedDate) ?? imported };
    })
    .sort((a, b) => direction * (a.asserted - b.asserted || a.imported - b.imported))
    .map(({ fact }) => fact);
}

function readTime(text: string | undefined): number | undefined {
  const time = Date.parse(text ?? '');
  return Number.isNaN(time) ? undefined : time;
}
