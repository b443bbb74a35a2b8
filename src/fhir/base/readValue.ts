/** The value of an extension, a task's input or an answer: what its first "value…" key holds. */
export function readValue<T = unknown>(element: object | null | undefined): T | undefined {
  return Object.entries(element ?? {}).find(([key]) => key.startsWith('value'))?.[1];
}
