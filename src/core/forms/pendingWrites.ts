import { afterPress } from './afterPress';

// The debounced writes of all forms, oldest first.
const waiting = new Set<() => void>();

/** Runs all debounced writes now. Call it before reading answers to save, validate or send them. */
export function flushPendingChanges(): void {
  for (const write of [...waiting]) write();
}

type PendingWrite = {
  /** Schedules a write, which replaces the one that is still pending. */
  schedule: (write: () => void, delayInMs: number) => void;
  /** Writes at once, for example on blur. While a pointer is down, waits until it is released. */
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
    schedule: (next, delayInMs) => {
      clearTimeout(timer);
      write = next;
      waiting.add(flush);
      if (delayInMs > 0) timer = setTimeout(settle, delayInMs);
      else settle();
    },
    settle,
    flush,
  };
}
