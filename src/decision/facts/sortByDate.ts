import type { Fact } from './fact';

/** What has no date of its own, as a result that nothing triggered, counts from its import. */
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
