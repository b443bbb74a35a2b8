import { afterPress } from './afterPress';

// What people typed and the store does not hold yet, in the order in which it was typed.
const waiting = new Set<() => void>();

/**
 * Writes now what else would wait for a pause in typing. Call it before answers are read to be
 * saved, checked or sent.
 */
export function flushPendingChanges(): void {
  for (const write of [...waiting]) write();
}

export type PendingWrite = {
  /** Takes the place of what else waits. */
  schedule: (write: () => void, pause: number) => void;
  /** For when the person goes on: writes without waiting for the end of the pause. */
  settle: () => void;
  flush: () => void;
};

export function createPendingWrite(): PendingWrite {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let write: (() => void) | undefined;

  const flush = () => {
    clearTimeout(timer);
    waiting.delete(flush);
    const due = write;
    write = undefined;
    due?.();
  };
  const settle = () => afterPress(flush);

  return {
    schedule: (next, pause) => {
      clearTimeout(timer);
      write = next;
      waiting.add(flush);
      if (pause > 0) timer = setTimeout(settle, pause);
      else settle();
    },
    settle,
    flush,
  };
}
