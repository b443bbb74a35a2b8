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
  /** Only the country edition names it. */
  filter?: { background: string };
  /** Only the laboratory partner's theme names it. */
  blue?: { dark: string };
};

/** Pale solid colours, by a role's shade and a percentage. */
type Tints<Shade extends string> = Record<Shade, Partial<Record<number, string>>>;

/** Only the platform's theme names these. */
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
    /** Only the platform's theme names it. */
    hint?: string;
  }
  interface CommonColors {
    /** Only the country edition names it. */
    purple?: string;
  }
  interface Color {
    /** Only the country edition names it. */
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
