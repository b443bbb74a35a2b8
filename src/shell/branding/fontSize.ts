/*
 * Reads computed font sizes from the page and compares the root's size with the theme's.
 */
import { editionTheme } from '@/ui';

type FontSize = { fontSize: string; pointSize: number; unit: string };

/** The computed font size of the first element that matches the selector. */
export function getFontSize(selector: string): FontSize | undefined {
  const element = document.querySelector(selector);
  if (!element) return undefined;
  const { fontSize } = getComputedStyle(element);
  const unit = /[a-z]+/.exec(fontSize)?.[0] ?? '';
  // pointSize loses the fraction, so "17.9px" gives 17, while fontSize keeps the exact text.
  return { fontSize, pointSize: Number.parseInt(fontSize, 10), unit };
}

/**
 * A missing root element or a unit other than px counts as not enlarged.
 */
export function isSystemFontEnlarged(): boolean {
  const root = getFontSize(':root');
  return root?.unit === 'px' && root.pointSize > editionTheme.typography.appleSystemBodyFontSize;
}
