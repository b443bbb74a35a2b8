/*
 * Tests the effect of nested `PageTitle` components on `document.title`.
 */
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { PageTitle } from './PageTitle';

test('PageTitle shows the innermost title, and the outer one again when the innermost is removed', () => {
  const page = (screenTitle?: string) => (
    <>
      <PageTitle title="Health" />
      <main>{screenTitle && <PageTitle title={screenTitle} />}</main>
    </>
  );
  const { rerender } = renderInKit(page('Updates'));
  expect(document.title).toBe('Updates');
  // A changed text keeps the place of its component, so it still counts as the innermost.
  rerender(page('Vaccines'));
  expect(document.title).toBe('Vaccines');
  // Unmounts the inner title, whose cleanup brings back the outer one.
  rerender(page());
  expect(document.title).toBe('Health');
});
