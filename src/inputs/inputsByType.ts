import { basicRows } from './basics/basicRows';
import { checkboxRows } from './checkbox/checkboxRows';
import { choiceRows } from './choices/choiceRows';
import { dateRows } from './dates/dateRows';
import type { InputRow, InputRows } from './inputRow';
import { quantityRows } from './quantities/quantityRows';
import { questionRows } from './questions/questionRows';
import { selectRows } from './select/selectRows';

const inputsByType: InputRows = {
  ...basicRows,
  ...checkboxRows,
  ...choiceRows,
  ...dateRows,
  ...quantityRows,
  ...questionRows,
  ...selectRows,
};

export function findInput(type: string): InputRow | undefined {
  return Object.hasOwn(inputsByType, type) ? inputsByType[type] : undefined;
}
