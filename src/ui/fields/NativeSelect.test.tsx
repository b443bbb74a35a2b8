/*
 * Renders a controlled NativeSelect, with one label as a plain string and one as a message
 * descriptor, and checks which option is visible as the `value` prop changes.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { NativeSelect } from './NativeSelect';

test('NativeSelect shows its placeholder without an offered value and reports the value of a chosen option', () => {
  const chosen: string[] = [];
  const ages = (value?: string) => (
    <NativeSelect
      aria-label="Age"
      value={value}
      placeholder="Choose"
      options={[
        { value: '1', label: 'Under 12' },
        { value: '2', label: { id: 'kit.older', defaultMessage: 'Older' } },
      ]}
      onChange={(code) => chosen.push(code)}
    />
  );
  const { rerender } = renderInKit(ages());
  const select = screen.getByLabelText<HTMLSelectElement>('Age');
  const shown = () => select.options[select.selectedIndex]?.textContent;
  expect(shown()).toBe('Choose');
  // The placeholder is a hidden option, so the role query leaves it out and finds two options.
  expect(screen.getAllByRole('option').map(({ textContent }) => textContent)).toEqual([
    'Under 12',
    'Older',
  ]);
  fireEvent.change(select, { target: { value: '2' } });
  // Only the callback is checked here, since the parent has not passed the new value back yet.
  expect(chosen).toEqual(['2']);

  rerender(ages('2'));
  expect(shown()).toBe('Older');
  rerender(ages());
  expect(shown()).toBe('Choose');
  // A value missing from the options is turned into '', which selects the placeholder rather than
  // 'Under 12'.
  rerender(ages('no longer offered'));
  expect(shown()).toBe('Choose');
});
