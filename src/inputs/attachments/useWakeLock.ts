import { useEffect, useState } from 'react';

function createWakeLock() {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  const release = () => {
    lock?.then((sentinel) => sentinel?.release()).catch(() => undefined);
    lock = undefined;
  };
  const take = () => {
    release();
    lock = navigator.wakeLock?.request('screen').catch(() => undefined);
  };
  return { take, release };
}

/** Keeps the screen on, where the browser allows it. Call `take` from a user gesture. */
export function useWakeLock() {
  const [wakeLock] = useState(createWakeLock);
  useEffect(() => wakeLock.release, [wakeLock]);
  return wakeLock;
}
