/*
 * Reads, sets and deletes the task inputs and outputs that a plan action holds in its extension
 * list. The URL tells inputs from outputs, and the code of the entry's type tells entries with the
 * same URL apart. Callers should keep the returned list, since it can be a different array from
 * the one passed in.
 */
import { getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import type { Extensible, RawCodeableConcept, RawExtension } from '../base/raw';
import type { TaskEntry } from '../tasks/rawTask';
import {
  PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  PLAN_DEFINITION_ACTION_TASK_OUTPUT_EXT_URL,
} from './actionExtensionUrls';

// An action stores each input and output of its future task in an extension of its own.
const urlOf = (isOutput: boolean) =>
  isOutput ? PLAN_DEFINITION_ACTION_TASK_OUTPUT_EXT_URL : PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL;

/**
 * Both URL and code must match, so an input and an output of the same type don't replace each
 * other.
 */
const holds = (isOutput: boolean, type: RawCodeableConcept | undefined) => {
  const [url, code] = [urlOf(isOutput), getCFC(type)];
  return (extension: RawExtension) =>
    extension.url === url &&
    getCFC((extension.valueObject as TaskEntry | undefined)?.type) === code;
};

export function getTaskEntries(action: Extensible, isOutput = false): TaskEntry[] {
  return Extension.getExtensions(action, urlOf(isOutput)).flatMap(
    ({ valueObject }) => valueObject ?? [],
  );
}

/** Changes the given array. */
export function setTaskInputExtension(
  extensions: RawExtension[] | null | undefined,
  io: TaskEntry,
  isOutput = false,
): RawExtension[] {
  const list = extensions ?? [];
  const position = list.findIndex(holds(isOutput, io.type));
  // Replaces the first match or appends: without a match in a list of 3, the entry goes to index
  // 3.
  list[position < 0 ? list.length : position] = { url: urlOf(isOutput), valueObject: io };
  return list;
}

/** Returns a new array. */
export function deleteTaskInputExtension(
  extensions: RawExtension[] | null | undefined,
  type: RawCodeableConcept,
  isOutput = false,
): RawExtension[] {
  const isDeleted = holds(isOutput, type);
  // Removes every match, whereas setting replaces just the first.
  return (extensions ?? []).filter((extension) => !isDeleted(extension));
}
