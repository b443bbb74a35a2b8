import type { ChangedRecords } from './cachePersistor';

type Message = { changed: ChangedRecords } | 'purged';

// Older web views have none; there the app is alone.
const channel = 'BroadcastChannel' in globalThis ? new BroadcastChannel('query-cache') : undefined;

/**
 * Every tab persists its own cache whole. So the others follow what one of them changes on purpose,
 * or their next write would undo it.
 */
export const otherTabs = {
  tell: (message: Message) => channel?.postMessage(message),
  onMessage: (follow: (message: Message) => void) =>
    channel?.addEventListener('message', ({ data }) => follow(data)),
};
