import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { expect } from './expect';

/** Nothing on the page, as it stands, for an accessibility checker to find. */
export async function expectAccessible(page: Page) {
  if (await page.evaluate(() => !('axe' in window))) await page.evaluate(axe.source);
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run(),
  );
  const findings = violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ target, failureSummary }) =>
      [`${id}: ${help}`, `at ${target.join(' ')}`, failureSummary].join('\n  '),
    ),
  );
  expect(findings.join('\n\n')).toBe('');
}
