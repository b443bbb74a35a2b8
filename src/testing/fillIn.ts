import { act, fireEvent, screen, within } from '@testing-library/react';

/** Waits for the text field with that accessible name and changes its value. */
export async function fillIn(name: string, value: string, container = document.body) {
  const field = await within(container).findByRole('textbox', { name });
  fireEvent.change(field, { target: { value } });
}

/** Selects an option by its text, in a native select or a combobox with search. */
export async function choose(name: string, text: string, container = document.body) {
  const select = await within(container).findByRole('combobox', { name });
  if (select instanceof HTMLSelectElement) {
    const { value } = within(select).getByText<HTMLOptionElement>(text);
    fireEvent.change(select, { target: { value } });
    return;
  }
  act(() => select.focus());
  fireEvent.change(select, { target: { value: text } });
  fireEvent.click(within(screen.getByRole('listbox')).getAllByRole('option')[0] as HTMLElement);
}
