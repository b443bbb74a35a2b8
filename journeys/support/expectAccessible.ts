import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { expect } from './expect';

/** Fails if axe finds an accessibility violation in the page's current state. */
export async function expectAccessible(page: Page) {
  if (await page.evaluate(() => !('axe' in window))) await page.evaluate(axe.source);
  // Returns only the violations: to describe the passed rules and transfer them takes longer than
  // the check.
  const violations = await page.evaluate(async () => {
    const checker = (window as unknown as { axe: typeof axe }).axe;
    return (await checker.run({ resultTypes: ['violations'] })).violations;
  });
  const findings = violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ target, failureSummary }) =>
      [`${id}: ${help}`, `at ${target.join(' ')}`, failureSummary].join('\n  '),
    ),
  );
  expect(findings.join('\n\n')).toBe('');
}
