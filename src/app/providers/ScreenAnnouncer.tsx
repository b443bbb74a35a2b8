import { useEffect, useRef } from 'react';
import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectIsLanguageSet, selectIsProvinceSet } from '@/state';
import { newId } from '@/vocabulary';
import { useLiveDispatch } from './LiveProvider';

/** Returns the screen's heading, and the texts that a screen marks with `data-announced`. */
function findTexts(): string[] {
  const screen = document.querySelector('[data-screen-content]');
  const marked = screen?.querySelectorAll('[data-announced]') ?? [];
  return [screen?.querySelector('h1'), ...marked]
    .map((element) => element?.textContent?.trim() ?? '')
    .filter((text) => text !== '');
}

/**
 * Announces the heading of each screen that opens, because `FocusKeeper` moves the focus to an
 * element without text. Screen readers read the first screen themselves, as they do any new page.
 */
export function ScreenAnnouncer() {
  const announce = useLiveDispatch();
  const { pathname } = useRouter().location;
  const isLanguageSet = useAppSelector(selectIsLanguageSet);
  const isProvinceSet = useAppSelector(selectIsProvinceSet);
  const isFirst = useRef(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each path is another screen, and so is what follows the first choice of language and region.
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    const known = new Set<string>();
    function announceNewTexts(): void {
      const texts = findTexts().filter((text) => !known.has(text));
      if (texts.length === 0) return;
      for (const text of texts) known.add(text);
      // A single announcement, because a second one could interrupt the first.
      announce(
        texts.map((text) => <p key={text}>{text}</p>),
        newId(),
      );
    }

    announceNewTexts();
    // The screen's code or its content may still be loading.
    const observer = new MutationObserver(announceNewTexts);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, [pathname, isLanguageSet, isProvinceSet, announce]);

  return null;
}
