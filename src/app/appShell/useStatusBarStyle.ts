/*
 * Sets the text style of the iOS status bar from the screen's mode and the store's version flag,
 * and again when either changes.
 */
import { useEffect } from 'react';
import { selectVersionSupported } from '@/core/appState';
import { nativeBridge } from '@/core/native';
import type { StatusBarMode } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { appLogger } from '@/vocabulary';

const selectIsVersionSupported = selectVersionSupported();

/** Adapts the text colour of the iPhone's status bar, which overlays the page, to the screen. */
export function useStatusBarStyle(mode: StatusBarMode): void {
  const isVersionSupported = useAppSelector(selectIsVersionSupported);
  // The flag must be exactly true: `DARK` with a flag of false or undefined still gives `Light`.
  const isDark = mode === 'DARK' && isVersionSupported === true;

  useEffect(() => {
    // In the mode `CUSTOMIZE` the bar keeps whatever style it had.
    if (nativeBridge.platform !== 'ios' || mode === 'CUSTOMIZE') return;
    const { Dark, Light } = nativeBridge.getPluginEnum('StatusBarStyle');
    nativeBridge
      .getPlugin('StatusBar')
      .setStyle({ style: isDark ? Dark : Light })
      .catch((error) => appLogger.warn(error, 'failed to set mobile status bar style'));
  }, [mode, isDark]);
}
