import type { ChangedRecords } from './cachePersistor';

type Message = { changed: ChangedRecords } | 'purged';

// Older web views lack BroadcastChannel, but they have no other tabs either.
const channel = 'BroadcastChannel' in globalThis ? new BroadcastChannel('query-cache') : undefined;

/**
 * Broadcasts direct cache writes and purges. Every tab persists its whole cache, so a tab that
 * missed such a change would undo it with its next write.
 */
export const otherTabs = {
  post: (message: Message) => channel?.postMessage(message),
  onMessage: (listener: (message: Message) => void) =>
    channel?.addEventListener('message', ({ data }) => listener(data)),
};
