import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderInKit } from '../testing';
import { NativeSelect } from './NativeSelect';

test('the placeholder shows until a choice is made, which is reported as text', () => {
  const chosen: string[] = [];
  renderInKit(
    <NativeSelect
      aria-label="Age"
      placeholder="Choose"
      options={[
        { value: '1', label: 'Under 12' },
        { value: '2', label: { id: 'kit.older', defaultMessage: 'Older' } },
      ]}
      onChange={(value) => chosen.push(value)}
    />,
  );
  const select = screen.getByLabelText<HTMLSelectElement>('Age');
  expect(select.selectedOptions[0]?.textContent).toBe('Choose');
  expect(screen.getAllByRole('option').map(({ textContent }) => textContent)).toEqual([
    'Under 12',
    'Older',
  ]);
  fireEvent.change(select, { target: { value: '2' } });
  expect(chosen).toEqual(['2']);
});
