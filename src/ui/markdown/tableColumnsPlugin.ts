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

/** `end` is the column after the cell's last one. */
type PlacedCell = { cell: Element; start: number; end: number };

type Row = { row: Element; mayNameColumns: boolean; cells: PlacedCell[] };

// Browsers limit the number to 1000, too.
const columnSpan = ({ properties }: Element) =>
  Math.min(Math.max(Number(properties.colSpan) || 1, 1), 1000);

/** A cell with a `rowSpan` of 0 extends to the end of its section. */
const rowSpan = ({ properties }: Element) => Number(properties.rowSpan ?? 1) || Infinity;

function placeCells(section: Element): Row[] {
  // For each column, the first row that the cells above leave free.
  const freeFrom: number[] = [];
  return partsOf(section).map((row, rowIndex) => {
    let end = 0;
    const cells = partsOf(row).map((cell) => {
      let start = end;
      while ((freeFrom[start] ?? 0) > rowIndex) start += 1;
      end = start + columnSpan(cell);
      for (let column = start; column < end; column += 1) {
        freeFrom[column] = rowIndex + rowSpan(cell);
      }
      return { cell, start, end };
    });
    // HTML tables often have no `thead`, but begin with a row of `th`.
    const mayNameColumns =
      section.tagName === 'thead' || cells.every(({ cell }) => cell.tagName === 'th');
    return { row, mayNameColumns, cells };
  });
}

function textOf(node: ElementContent): string {
  if (node.type === 'text') return node.value;
  if (node.type !== 'element') return '';
  return node.tagName === 'br' ? ' ' : node.children.map(textOf).join('');
}

function nameColumns(table: Element): void {
  const rows = partsOf(table).flatMap(placeCells);
  const bodyStart = rows.findIndex(({ mayNameColumns }) => !mayNameColumns);
  // A row with a single cell is a title.
  const headerRows = rows.slice(0, Math.max(bodyStart, 0)).filter(({ cells }) => cells.length > 1);
  if (headerRows.length === 0) return;

  const headers = headerRows.flatMap(({ cells }) => cells);
  const columnCount = Math.max(...headers.map(({ end }) => end));
  for (const { row } of headerRows) row.properties.dataNamesColumns = true;
  for (const { cell } of headers) cell.properties.role = 'columnheader';

  for (const { cell, start, end } of rows.slice(bodyStart).flatMap(({ cells }) => cells)) {
    const name = headers
      .filter((header) => header.start < end && header.end > start)
      .map((header) => textOf(header.cell).trim())
      .filter(Boolean)
      .join(', ');
    const isTitle = end - start >= columnCount;
    if (!name || isTitle || cell.children.length === 0) continue;
    cell.children.unshift({
      type: 'element',
      tagName: columnNameElement,
      properties: {},
      children: [{ type: 'text', value: name }],
    });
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
 * Adds to each cell of a table the name of its column, and to the parts of the table their roles.
 * `FittingTable` needs both.
 */
export const tableColumnsPlugin = () => nameColumnsIn;
