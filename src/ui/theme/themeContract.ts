// biome-ignore-all lint/style/useConsistentTypeDefinitions: only an interface merges into MUI's own.
import type { media } from './media';
import type { variables } from './variables';

type ThemeTokens = typeof variables & typeof media;

type EditionPalette = {
  complete: { main: string };
  gray: Record<'lightest' | 'light' | 'medium' | 'mediumDark' | 'dark', string>;
  tabs: { background: string };
  dropdown: { focusOutline: string; focusBackground: string };
  chart: Record<'none' | 'booleanTrue' | 'mild' | 'moderate' | 'severe', string>;
  riskStatus: Record<'expired' | 'green' | 'red' | 'unknown', string> & { grey?: string };
  /** Set only by the theme of the country's edition. */
  filter?: { background: string };
  /** Set only by the theme of the laboratory partner. */
  blue?: { dark: string };
};

/** Pale solid colours, keyed by the shade from which they are mixed and by its percentage. */
type Tints<Shade extends string> = Record<Shade, Partial<Record<number, string>>>;

/** Set only by `platformTheme`. */
type PlatformPalette = {
  translucent?: {
    primary: Tints<'main'>;
    info: Tints<'light'>;
    warning: Tints<'main' | 'light'>;
    error: Tints<'main' | 'light'>;
    success: Tints<'dark' | 'light'>;
  };
};

declare module '@mui/material/styles' {
  interface Theme extends ThemeTokens {}
  interface ThemeOptions extends Partial<ThemeTokens> {}

  interface Palette extends EditionPalette, PlatformPalette {}
  interface PaletteOptions extends Partial<Omit<EditionPalette, 'riskStatus'>>, PlatformPalette {
    riskStatus?: Partial<EditionPalette['riskStatus']>;
  }
  interface TypeText {
    /** Set only by `platformTheme`. */
    hint?: string;
  }
  interface CommonColors {
    /** Set only by the theme of the country's edition. */
    purple?: string;
  }
  interface Color {
    /** Set only by the theme of the country's edition. */
    light?: string;
  }
  interface SimplePaletteColorOptions {
    400?: string;
  }
  interface TypeAction {
    focusRing: string;
    hoverRing: string;
  }
  interface TypeBackground {
    secondary: string;
  }

  interface TypographyVariants {
    appleSystemBodyFontSize: number;
  }
  interface TypographyVariantsOptions {
    appleSystemBodyFontSize?: number;
  }
}
