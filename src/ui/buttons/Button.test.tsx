/*
 * Checks that Button swaps its icons in a right-to-left language, so that each stays on its side
 * of the label.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { Button } from './Button';

test.each([
  { locale: 'en', order: 'start Share end' },
  { locale: 'ar', order: 'end Share start' },
])('Button in locale $locale renders icons and label in the order $order', ({ locale, order }) => {
  // `textContent` joins the parts without separators, so the spaces come from the label.
  renderInKit(<Button.Primary text=" Share " startIcon="start" endIcon="end" />, { locale });
  expect(screen.getByRole('button').textContent).toBe(order);
});
