import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { PageTitle } from './PageTitle';

test('the innermost title names the document, and the one around it comes back', () => {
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
