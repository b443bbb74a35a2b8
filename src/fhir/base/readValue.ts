/**
 * The value of an extension, a task's input or an answer: what its first "value…" key holds. Null
 * stands for an absent value.
 */
export function readValue<T = unknown>(element: object | null | undefined): T | undefined {
  return Object.entries(element ?? {}).find(
    ([key, value]) => key.startsWith('value') && value !== null,
  )?.[1];
}
