/**
 * Returns a function that runs `work` only when no other work with the same key is running: in any
 * tab if the browser has the Web Locks API, otherwise in this tab.
 */
export function createLock() {
  const { locks } = navigator;
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(key: string, work: () => Promise<Result>): Promise<Result> => {
    if (locks) return locks.request(key, work);
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  };
}
