import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { SnackbarProvider } from 'notistack';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { persistStorage } from '@/core/storage';
import { configureStore } from '@/core/store';
import { renderInKit } from '@/testing/renderInKit';
import { appLogger } from '@/vocabulary';
import { ConfirmDialog, connectModalWithActions, TitledDialog, useCheckStorageQuota } from '.';

test('TitledDialog has an accessible name, a description and a named close button', () => {
  const close = vi.fn();
  const dialog = { ariaId: 'about', title: 'About', description: 'This app', open: true };
  const { rerender } = renderInKit(<TitledDialog {...dialog} onBack={close} />);
  expect(screen.getByRole('dialog', { name: 'About', description: 'This app' })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Close About, Velmora COVID-19 Modal' }));
  expect(close).toHaveBeenCalledOnce();

  rerender(<TitledDialog {...dialog} onBack={close} hideDefaultContent />);
  expect(screen.queryByText('This app')).toBeNull();
  expect(screen.getByRole('dialog').hasAttribute('aria-describedby')).toBe(false);
});

test('ConfirmDialog calls the handler of its button, and can hide the cancel button', () => {
  const answers: string[] = [];
  const question = {
    show: true,
    title: 'Leave',
    text: 'Are you sure?',
    onConfirmClick: () => answers.push('confirmed'),
    onCancelClick: () => answers.push('cancelled'),
  };
  const { rerender } = renderInKit(<ConfirmDialog {...question} />);
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  expect(answers).toEqual(['cancelled', 'confirmed']);

  rerender(<ConfirmDialog {...question} hideCancel confirmText="Leave now" />);
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Leave now' })).toBeTruthy();
});

test('connectModalWithActions opens and closes a dialog through the store', () => {
  type Props = { show: boolean; handleHide: () => void; name: string };
  const Greeting = connectModalWithActions('GREETING', ({ show, handleHide, name }: Props) => (
    <button type="button" hidden={!show} onClick={handleHide}>
      Hello {name}
    </button>
  ));
  const store = configureStore({ history: createMemoryHistory(), slices: {}, sagas: [] });
  renderInKit(
    <Provider store={store}>
      <Greeting name="nobody" />
    </Provider>,
  );
  expect(screen.queryByText(/Hello/)).toBeNull();

  act(() => store.dispatch(Greeting.actions.show({ name: 'Ada' })));
  fireEvent.click(screen.getByRole('button', { name: 'Hello Ada' }));
  expect(screen.getByText('Hello Ada').hidden).toBe(true);
  act(() => store.dispatch(Greeting.actions.destroy()));
  expect(screen.queryByText(/Hello/)).toBeNull();
});

test('useCheckStorageQuota stores and removes a trial entry with two bytes per character', async () => {
  const setItem = vi.spyOn(persistStorage, 'setItem').mockResolvedValue();
  const removeItem = vi.spyOn(persistStorage, 'removeItem').mockResolvedValue();
  const { result } = renderHook(() => useCheckStorageQuota(), { wrapper: SnackbarProvider });
  expect(await result.current()).toBe(true);
  expect(await result.current(1_048_576)).toBe(true);
  expect(setItem.mock.calls.map(([, value]) => String(value).length)).toEqual([1_048_576, 524_288]);
  expect(removeItem).toHaveBeenCalledTimes(2);
});

function StorageChecks({ results }: { results: boolean[] }) {
  const check = useCheckStorageQuota();
  return [false, true].map((notifies) => (
    <button
      key={String(notifies)}
      type="button"
      onClick={async () => results.push(await check(10, notifies))}
    />
  ));
}

test('useCheckStorageQuota logs a full storage, and notifies the user on request', async () => {
  const full = new Error('full');
  vi.spyOn(persistStorage, 'setItem').mockRejectedValue(full);
  const warn = vi.spyOn(appLogger, 'warn').mockReturnValue();
  const results: boolean[] = [];
  renderInKit(
    <SnackbarProvider>
      <StorageChecks results={results} />
    </SnackbarProvider>,
  );
  const [quiet, telling] = screen.getAllByRole('button');
  await act(async () => quiet?.click());
  expect(screen.queryByText('Device storage is low')).toBeNull();
  await act(async () => telling?.click());
  expect(screen.getByText('Device storage is low')).toBeTruthy();
  expect(results).toEqual([false, false]);
  expect(warn).toHaveBeenLastCalledWith(full, 'User device storage is low (cannot store 10bytes)');
});
