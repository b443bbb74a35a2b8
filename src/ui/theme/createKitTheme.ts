import { createTheme, type Theme, type ThemeOptions } from '@mui/material/styles';
import './themeContract';
import { kitComponents } from './kitComponents';
import { media } from './media';
import { variables } from './variables';

const textStack = 'Noto Sans,Helvetica,Arial,sans-serif';

/** The design tokens lie flat at the top of the theme: `theme['link-text-colour']`. */
export function createKitTheme(options: ThemeOptions): Theme {
  return createTheme({
    ...variables,
    ...media,
    ...options,
    typography: { fontFamily: textStack, ...options.typography },
    motion: { reducedMotion: 'system', ...options.motion },
    components: { ...kitComponents, ...options.components },
  });
}
