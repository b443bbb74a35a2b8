import type { InputRow, InputRows } from './inputRow';

const folders = import.meta.glob<InputRows>('./*/inputRows.tsx', {
  eager: true,
  import: 'inputRows',
});

const inputsByType = new Map(Object.values(folders).flatMap(Object.entries));

export const findInput = (type: string): InputRow | undefined => inputsByType.get(type);
