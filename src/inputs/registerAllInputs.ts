import { type InputRows, registerInputs } from './inputRegistry';

// By the names of the files, so that a new folder of inputs needs no entry anywhere.
const folders = import.meta.glob<InputRows>('./*/inputRows.tsx', {
  eager: true,
  import: 'inputRows',
});

for (const rows of Object.values(folders)) registerInputs(rows);
