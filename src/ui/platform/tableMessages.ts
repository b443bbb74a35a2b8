/*
 * Holds the default texts of the paged table. `Pager` looks up the first five by key, so those
 * keys must match its text names, and `{error}` is filled in by `useNotice`.
 */
import { defineMessages } from 'react-intl';

export const tableMessages = defineMessages({
  previous: { id: 'app.components.Table.previous', defaultMessage: 'Previous' },
  next: { id: 'app.components.Table.next', defaultMessage: 'Next' },
  page: { id: 'app.components.Table.page', defaultMessage: 'Page' },
  of: { id: 'app.components.Table.of', defaultMessage: 'of' },
  rows: { id: 'app.components.Table.rows', defaultMessage: 'rows' },
  noData: { id: 'app.components.Table.noData', defaultMessage: 'No data found' },
  error: { id: 'app.components.Table.error', defaultMessage: 'Error loading data - {error}' },
});
