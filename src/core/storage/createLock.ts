/** A mutex for storage entries: across tabs with the Web Locks API, else within this tab. */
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
