/*
 * Lists the items of a `PersistedState` in two groups, with a collapsible row for each key. It
 * works on the snapshot that it is given and neither reads nor changes the storage itself.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { Dialog, DialogContent, Heading2 } from '@/ui';
import type { PersistedState } from './persistedState';

const Details = styled('details')(({ theme }) => ({
  borderBottom: `1px solid ${theme.palette.gray.light}`,
  overflowWrap: 'anywhere',
  '& summary': { paddingBlock: theme.spacing(1.5), cursor: 'pointer' },
  '& pre': { whiteSpace: 'pre-wrap' },
}));

/**
 * Stored strings often hold JSON, so one level is unpacked: the text {"a":1} appears as an
 * indented object. Text that is not JSON, such as "kept", makes `JSON.parse` throw and is shown
 * unchanged. Values that are not strings skip the parsing and are just indented.
 */
function formatValue(value: unknown): string {
  try {
    return JSON.stringify(typeof value === 'string' ? JSON.parse(value) : value, null, 2);
  } catch {
    return String(value);
  }
}

/** Renders the value only while the row is open, because the query cache can hold megabytes. */
function StorageRow({ name, value }: { name: string; value: unknown }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Details onToggle={({ currentTarget }) => setIsOpen(currentTarget.open)}>
      <summary>{name}</summary>
      {isOpen && <pre>{formatValue(value)}</pre>}
    </Details>
  );
}

const rowsOf = (items: Record<string, unknown>) =>
  Object.entries(items).map(([name, value]) => <StorageRow key={name} name={name} value={value} />);

export function StorageView({ state, onClose }: { state: PersistedState; onClose: () => void }) {
  return (
    <Dialog open onClose={onClose} aria-label="Persisted state" maxWidth="lg" fullWidth>
      <DialogContent>
        <Heading2 text="AppStorage" />
        {rowsOf(state.appStorage)}
        <Heading2 text="LocalStorage" />
        {rowsOf(state.localStorage)}
      </DialogContent>
    </Dialog>
  );
}
