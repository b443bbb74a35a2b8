import type { RawValues } from '../base/raw';
import type { RawTask } from './rawTask';
import type { TaskCode } from './taskCodes';
import { buildIOForCode, getIOForCode, putEntry } from './taskEntries';

const entryProperty =
  (list: 'input' | 'output') =>
  <K extends keyof RawValues>(code: TaskCode, key: K) => ({
    read: (task: RawTask) => getIOForCode<RawValues[K]>(task[list], code),
    write: (task: RawTask, value: RawValues[K]) => {
      task[list] ??= [];
      putEntry(task[list], buildIOForCode(code, { [key]: value }));
    },
  });

/** Properties that are stored in the task's first input, or output, with the given code. */
export const inputProperty = entryProperty('input');
export const outputProperty = entryProperty('output');
