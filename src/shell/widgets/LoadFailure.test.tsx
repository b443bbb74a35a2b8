import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { appCommonMessages } from '@/ui';
import { LoadFailure } from './LoadFailure';

test('LoadFailure shows progress until the retry has ended', async () => {
  let endRetry = () => {};
  const retry = () =>
    new Promise<void>((resolve) => {
      endRetry = resolve;
    });
  renderInKit(<LoadFailure message={appCommonMessages.tryAgain} retry={retry} />);
  const status = screen.getByRole('status');
  expect(status.textContent).toBe('');

  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  expect(status.textContent).toBe('Loading...');
  endRetry();
  await waitFor(() => expect(status.textContent).toBe(''));
});
