import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { PageTitle } from './PageTitle';

test('PageTitle: the innermost title is the document title, and the outer one returns after it', () => {
  const page = (screenTitle?: string) => (
    <>
      <PageTitle title="Health" />
      <main>{screenTitle && <PageTitle title={screenTitle} />}</main>
    </>
  );
  const { rerender } = renderInKit(page('Updates'));
  expect(document.title).toBe('Updates');
  rerender(page('Vaccines'));
  expect(document.title).toBe('Vaccines');
  rerender(page());
  expect(document.title).toBe('Health');
});
