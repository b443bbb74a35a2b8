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
  schedule: (write: () => void, pause: number) => void;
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

  return {
    schedule: (next, pause) => {
      clearTimeout(timer);
      write = next;
      waiting.add(flush);
      timer = setTimeout(flush, pause);
    },
    flush,
  };
}
