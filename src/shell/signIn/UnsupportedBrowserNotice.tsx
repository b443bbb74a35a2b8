/*
 * Shows a note with the support address if the browser cannot store data or is older than the
 * versions listed here.
 */
import { useState } from 'react';
import { canStore, isBrowserOlderThan } from '@/core/browser';
import { KitText, SupportMailLink } from '@/ui';
import { appLogger } from '@/vocabulary';
import { loginPageMessages } from './loginPageMessages';

const firstVersions = { internetExplorer: 11, firefox: 50, chrome: 50, safari: 9 };

/**
 * The first match wins, so the general pattern comes last: Android phones usually send both
 * `Android` and `Mobi`. The kind is only logged.
 */
const mobileKinds = [
  ['iphone', /iPhone|iPad|iPod/],
  ['android', /Android/],
  ['mobile', /Mobi/],
] as const;

function isUnsupported(): boolean {
  const [kind] = mobileKinds.find(([, pattern]) => pattern.test(navigator.userAgent)) ?? [];
  if (kind) appLogger.debug(`${kind} user detected`);
  return !canStore() || isBrowserOlderThan(firstVersions);
}

export function UnsupportedBrowserNotice() {
  // Passing the function itself runs the check on mount rather than on every render.
  const [isShown] = useState(isUnsupported);
  if (!isShown) return null;
  return (
    <p role="note">
      <KitText
        text={{
          ...loginPageMessages.unsupportedBrowser,
          values: { supportEmail: <SupportMailLink /> },
        }}
      />
    </p>
  );
}
