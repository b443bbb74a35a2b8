/*
 * Checks where the focus lands after RadioGroup mounts, with and without a checked option.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { RadioGroup } from './RadioGroup';

const options = [
  { value: 'home', label: 'Home' },
  { value: 'work', label: 'Work' },
];

test('RadioGroup focuses the checked option when it mounts, and nothing if no option is checked', () => {
  renderInKit(<RadioGroup options={options} value={null} onChange={() => {}} />);
  // The body is the active element as long as nothing in the document has the focus.
  expect(document.activeElement).toBe(document.body);
  renderInKit(<RadioGroup options={options} value="work" onChange={() => {}} />);
  expect(document.activeElement).toBe(screen.getByRole('radio', { checked: true }));
});
