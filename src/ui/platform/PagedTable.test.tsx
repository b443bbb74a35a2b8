/*
 * Renders the table with small data sets and checks it through what a user sees: cell texts, the
 * pager line and button presses. The first test runs one sequence on a single table, so each
 * expectation depends on the presses before it.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing';
import { press } from '@/testing/press';
import { type PagedColumn, PagedTable } from './PagedTable';

const columns: PagedColumn<number>[] = [{ id: 'age', Header: 'Age', accessor: (age) => age }];
const cells = () => screen.getAllByRole('cell').map(({ textContent }) => textContent);

test('PagedTable shows rows in pages, and sorting covers all rows and returns to the first page', async () => {
  await renderScreen(
    <PagedTable columns={columns} data={[30, 4, 100]} pageSize={2} nextText="More" />,
  );
  expect(cells()).toEqual(['30', '4']);
  press('More');
  expect(cells()).toEqual(['100']);
  expect(screen.getByText('Page 2 of 2 (3 rows)')).toBeTruthy();
  press('Age');
  // Ascending order is 4, 30, 100, so a page 1 of 4 and 30 shows that sorting came before paging.
  expect(cells()).toEqual(['4', '30']);
  press('Age');
  expect(cells()).toEqual(['100', '30']);
});

test.each([
  { state: {}, text: 'No data found' },
  { state: { error: 'offline' }, text: 'Error loading data - offline' },
  { state: { loading: true }, text: '' },
])('PagedTable without rows and with the props $state shows $text', async ({ state, text }) => {
  await renderScreen(<PagedTable columns={columns} data={[]} {...state} />);
  // The notice fills one cell, and the spinner contributes no text.
  expect(cells()).toEqual([text]);
});
