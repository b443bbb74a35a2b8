/*
 * Mirrors turning glyphs in right-to-left themes and leaves others as they are.
 */
import type { Theme } from '@mui/material/styles';
import type { Glyph } from './glyph';

export const turnedGlyph = ({ direction }: Theme, { turns }: Glyph) => ({
  transform: turns && direction === 'rtl' ? 'scaleX(-1)' : undefined,
});
