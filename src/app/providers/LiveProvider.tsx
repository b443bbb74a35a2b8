/*
 * Hands an `announce` function down through context and renders the announced items in a visually
 * hidden element. Its `aria-live` value makes screen readers interrupt to read new content.
 * Components get the function from `useLiveDispatch`.
 */
import { styled } from '@mui/material/styles';
import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';
import { newId } from '@/vocabulary';

/**
 * `id` is new for each announcement and serves as the React key, so items that share a `key` stay
 * separate elements.
 */
type Announcement = { item: ReactNode; key: string; id: string };
type Announce = (item: ReactNode, key: string) => void;

const LiveContext = createContext<Announce | undefined>(undefined);

/**
 * Moved off the screen, because screen readers skip content hidden with `display: none`.
 */
const Hidden = styled('div')({
  position: 'absolute',
  left: -10_000,
  width: 1,
  height: 1,
  overflow: 'hidden',
});

/** Provides a live region for screen readers, which removes each message after five seconds. */
export function LiveProvider({ children }: { children: ReactNode }) {
  const [announcements, setAnnouncements] = useState<readonly Announcement[]>([]);
  // Updater functions spare it any dependencies, so it stays the same function and consumers do
  // not render again with each announcement.
  const announce = useCallback<Announce>((item, key) => {
    setAnnouncements((earlier) => [...earlier, { item, key, id: newId() }]);
    setTimeout(
      () => setAnnouncements((latest) => latest.filter((announcement) => announcement.key !== key)),
      5000,
    );
  }, []);

  return (
    <LiveContext value={announce}>
      <Hidden aria-live="assertive">
        {announcements.map(({ item, id }) => (
          <div key={id}>{item}</div>
        ))}
      </Hidden>
      {children}
    </LiveContext>
  );
}

export function useLiveDispatch(): Announce {
  const announce = useContext(LiveContext);
  if (!announce) throw new Error('useLiveDispatch must be used within a LiveProvider');
  return announce;
}
