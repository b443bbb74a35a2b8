import { fireEvent, screen } from '@testing-library/react';

/** Clicks the button with that accessible name, which must already be rendered. */
export function press(name: string): void {
  fireEvent.click(screen.getByRole('button', { name }));
}
