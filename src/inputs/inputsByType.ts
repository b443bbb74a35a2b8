/*
 * Merges the input rows of all the folders imported here into one table and looks up a row by
 * input type. The table is built once, when the module loads, and stays private, so `findInput` is
 * the way to reach it.
 */
import { attachmentRows } from './attachments/attachmentRows';
import { basicRows } from './basics/basicRows';
import { checkboxRows } from './checkbox/checkboxRows';
import { choiceRows } from './choices/choiceRows';
import { dateRows } from './dates/dateRows';
import { diagramRows } from './diagram/diagramRows';
import { historyRows } from './history/historyRows';
import type { InputRow, InputRows } from './inputRow';
import { medicationRows } from './medication/medicationRows';
import { personRows } from './person/personRows';
import { quantityRows } from './quantities/quantityRows';
import { questionRows } from './questions/questionRows';
import { resourceRows } from './resources/resourceRows';
import { richTextRows } from './richtext/richTextRows';
import { scaleRows } from './scales/scaleRows';
import { searchRows } from './search/searchRows';
import { selectRows } from './select/selectRows';

/**
 * Type names must be unique across the folders: when two of them define the same key, the later
 * spread silently replaces the earlier row.
 */
const inputsByType: InputRows = {
  ...attachmentRows,
  ...basicRows,
  ...checkboxRows,
  ...choiceRows,
  ...dateRows,
  ...diagramRows,
  ...historyRows,
  ...medicationRows,
  ...personRows,
  ...quantityRows,
  ...questionRows,
  ...resourceRows,
  ...richTextRows,
  ...scaleRows,
  ...searchRows,
  ...selectRows,
};

export function findInput(type: string): InputRow | undefined {
  // A plain lookup would also find inherited properties, so a type named "constructor" would
  // return a function instead of undefined.
  return Object.hasOwn(inputsByType, type) ? inputsByType[type] : undefined;
}
