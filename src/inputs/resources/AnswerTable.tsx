/*
 * Draws chosen resources as a table with one row per answer and one column per entry of `columns`.
 * Each column's `accessor` is both its React key, so it must be unique, and the name of the
 * answer's property that fills the cell.
 */
import { styled } from '@mui/material/styles';
import { largeTextOnPhone, Table } from '@/ui';
import type { AnswerColumn, ResourceAnswer } from './resourceKind';

/**
 * With the fixed layout, long words can't widen a column, so they are broken instead.
 */
const BorderedTable = styled(Table)(({ theme }) => {
  const line = `1px solid ${theme['default-border-colour']}`;
  return {
    marginBlock: '1em',
    border: line,
    tableLayout: 'fixed',
    // Equal columns could be too narrow for their names.
    [largeTextOnPhone]: { tableLayout: 'auto' },
    '& th, & td': { borderBottom: line, overflowWrap: 'break-word', verticalAlign: 'top' },
    '& th': { backgroundColor: theme['default-general-background-colour'] },
  };
});

type Props = {
  /**
   * `id` identifies the entry within the field, not the resource, and serves as the row's key.
   */
  answers: readonly { id: string; value: ResourceAnswer }[];
  columns: readonly AnswerColumn[];
};

/**
 * A property that is null or undefined gives an empty cell, where `String` alone would print the
 * word "undefined" or "null".
 */
export function AnswerTable({ answers, columns }: Props) {
  // Without answers even the header row is left out.
  if (answers.length === 0) return null;
  return (
    <BorderedTable fullWidth>
      <Table.Head>
        <Table.Row>
          {columns.map(({ title, accessor }) => (
            <Table.HeadCell key={accessor} scope="col" text={title} />
          ))}
        </Table.Row>
      </Table.Head>
      <Table.Body>
        {answers.map(({ id, value }) => (
          <Table.Row key={id}>
            {columns.map(({ accessor }) => (
              <Table.Cell key={accessor} text={String(value[accessor] ?? '')} />
            ))}
          </Table.Row>
        ))}
      </Table.Body>
    </BorderedTable>
  );
}
