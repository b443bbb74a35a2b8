import { createTheme, type Theme, type ThemeOptions } from '@mui/material/styles';
import { safeMerge } from '@/core/safety';
import { kitComponents } from './kitComponents';
import { media } from './media';
import { variables } from './variables';

const textStack = 'Noto Sans,Helvetica,Arial,sans-serif';

/** Creates a theme with the design tokens as top-level keys, as in `theme['link-text-colour']`. */
export function createKitTheme(options: ThemeOptions): Theme {
  const ring = options.palette?.action?.focusRing;
  return createTheme({
    ...variables,
    ...media,
    ...options,
    typography: { fontFamily: textStack, ...options.typography },
    motion: { reducedMotion: 'system', ...options.motion },
    components: safeMerge({ ...kitComponents }, options.components),
    // MUI buttons have the same focus ring as the buttons of `src/ui`.
    focusVisible: ring ? { outlineColor: 'transparent', boxShadow: ring } : true,
  });
}
