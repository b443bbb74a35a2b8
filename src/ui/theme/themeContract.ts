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
  riskStatus: Record<'expired' | 'green' | 'red' | 'unknown', string>;
  /** Only the country edition names it. */
  filter?: { background: string };
  /** Only the laboratory partner's theme names it. */
  blue?: { dark: string };
};

declare module '@mui/material/styles' {
  interface Theme extends ThemeTokens {}
  interface ThemeOptions extends Partial<ThemeTokens> {}

  interface Palette extends EditionPalette {}
  interface PaletteOptions extends Partial<EditionPalette> {}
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
