import type { Element, ElementContent, Root } from 'hast';

/** Name of the element that contains the name of a cell's column. */
export const columnNameElement = 'column-name';

const roles: Partial<Record<string, string>> = {
  thead: 'rowgroup',
  tbody: 'rowgroup',
  tfoot: 'rowgroup',
  tr: 'row',
  th: 'rowheader',
  td: 'cell',
};

/** Returns the sections of a table, the rows of a section or the cells of a row. */
const partsOf = (parent: Element) =>
  parent.children.filter(
    (child): child is Element => child.type === 'element' && child.tagName in roles,
  );

function textOf(node: ElementContent): string {
  if (node.type === 'text') return node.value;
  if (node.type !== 'element') return '';
  return node.tagName === 'br' ? ' ' : node.children.map(textOf).join('');
}

const textElements = ['b', 'br', 'em', 'i', 'p', 'small', 'span', 'strong', 'sub', 'sup', 'u'];

/** Whether an element contains no link, picture or other element that is more than its text. */
const holdsOnlyText = (parent: Element): boolean =>
  parent.children.every(
    (child) =>
      child.type !== 'element' || (textElements.includes(child.tagName) && holdsOnlyText(child)),
  );

/** A cell that extends from the column `start` to the one before `end`. */
type PlacedCell = { cell: Element; text: string; start: number; end: number };

/** A title is a lone header, or a lone value in a cell for several columns. */
type Row = {
  row: Element;
  isInHead: boolean;
  kind: 'title' | 'headers' | 'values';
  cells: PlacedCell[];
};

// Browsers read both numbers like this, also from texts such as "2px".
const columnSpan = ({ properties }: Element) =>
  Math.min(Math.max(Number.parseInt(String(properties.colSpan), 10) || 1, 1), 1000);

function rowSpan({ properties }: Element): number {
  const span = Number.parseInt(String(properties.rowSpan), 10);
  // Zero stands for all further rows of the section.
  return span === 0 ? Infinity : Math.max(span || 1, 1);
}

function rowsOf(section: Element): Row[] {
  const isInHead = section.tagName === 'thead';
  // For each column, the first row that the cells above leave free.
  const freeFrom: number[] = [];
  return partsOf(section).map((row, rowIndex) => {
    let end = 0;
    const cells = partsOf(row).map((cell) => {
      let start = end;
      while ((freeFrom[start] ?? 0) > rowIndex) start += 1;
      end = start + columnSpan(cell);
      for (let column = start; column < end; column += 1) {
        freeFrom[column] = Math.max(freeFrom[column] ?? 0, rowIndex + rowSpan(cell));
      }
      return { cell, text: textOf(cell).trim(), start, end };
    });
    const filled = cells.filter(({ cell, text }) => text || !holdsOnlyText(cell));
    // HTML tables often have no `thead`. The corner above row headers may be an empty `td`.
    const areHeaders = isInHead || filled.every(({ cell }) => cell.tagName === 'th');
    const isTitle = filled.every(({ start, end }) => start === 0 && (areHeaders || end > 1));
    const kind = isTitle ? 'title' : areHeaders ? 'headers' : 'values';
    return { row, isInHead, kind, cells };
  });
}

/** Returns the rows that name the columns, and the rows in which these names are certain. */
function findNamedRows(rows: readonly Row[]): { headerRows: Row[]; namedRows: Row[] } {
  const start = rows.findIndex(({ kind }) => kind !== 'title');
  const headerRows: Row[] = [];
  for (const row of rows.slice(start)) {
    // Below a header of several columns, each column has a header of its own.
    const isExpected = headerRows.at(-1)?.cells.some((cell) => cell.end - cell.start > 1) ?? true;
    if (row.kind !== 'headers' || !(isExpected || row.isInHead)) break;
    headerRows.push(row);
  }
  const body = rows.slice(start + headerRows.length);
  // Headers further down may be new names for the columns, or totals in bold.
  const uncertainFrom = body.findIndex(
    ({ kind }, index) =>
      kind === 'headers' && body.slice(index).some((below) => below.kind !== 'headers'),
  );
  return { headerRows, namedRows: uncertainFrom < 0 ? body : body.slice(0, uncertainFrom) };
}

function nameColumns(table: Element): void {
  const rows = partsOf(table).flatMap(rowsOf);
  for (const { kind, cells } of rows) {
    for (const { cell } of cells) {
      if (kind !== 'values' && cell.tagName === 'th') cell.properties.role = 'columnheader';
    }
  }
  const { headerRows, namedRows } = findNamedRows(rows);
  if (headerRows.length === 0 || namedRows.length === 0) return;

  for (const { row, cells } of headerRows) {
    if (cells.every(({ cell }) => holdsOnlyText(cell))) row.properties.dataNamesColumns = true;
  }
  const headers = headerRows.flatMap(({ cells }) => cells);
  for (const { kind, cells } of namedRows) {
    if (kind === 'title') continue;
    for (const { cell, start, end } of cells) {
      const name = headers
        .filter((header) => header.text && header.start < end && header.end > start)
        .map(({ text }) => text)
        .join(', ');
      if (!name || cell.children.length === 0) continue;
      cell.children.unshift({
        type: 'element',
        tagName: columnNameElement,
        properties: {},
        children: [{ type: 'text', value: name }],
      });
    }
  }
}

function nameColumnsIn(parent: Root | Element): void {
  for (const child of parent.children) {
    if (child.type !== 'element') continue;
    nameColumnsIn(child);
    const role = roles[child.tagName];
    if (role) child.properties.role = role;
    if (child.tagName === 'table') nameColumns(child);
  }
}

/**
 * Adds to the cells of a table the names of their columns, where these are certain, and to all parts
 * of the table their roles. `FittingTable` needs both.
 */
export const tableColumnsPlugin = () => nameColumnsIn;
