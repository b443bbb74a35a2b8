/*
 * Builds the themes of two editions by merging their differences over `editionTheme`. Both share
 * the fonts and the navigation style defined first, and differ mainly in their palettes. The
 * results are still options and not finished themes, the form that `createKitTheme` accepts.
 */
import type { ThemeOptions } from '@mui/material/styles';
import { safeMerge } from '@/core/safety';
import { editionTheme } from './editionTheme';
import { everyTextVariant } from './everyTextVariant';
import { variables } from './variables';

/**
 * Kept without `!important`, because the stacks are used both plain, as in `components`, and with
 * the suffix, as in `typography`.
 */
const headings = 'Lato,Helvetica,Arial,sans-serif';
const texts = 'Noto Sans,Helvetica,Arial,sans-serif';

/**
 * The base theme marks its own fonts as important too, so these variants carry the same mark.
 */
const typography = everyTextVariant({
  headings: `${headings}!important`,
  texts: `${texts}!important`,
});

/**
 * The base theme names its own font for these labels, apart from the text variants. Without this
 * entry they would keep that font.
 */
const components = {
  MuiBottomNavigationAction: { styleOverrides: { label: { fontFamily: texts } } },
};

/** The country's edition. */
export const velmoraTheme: ThemeOptions = safeMerge(editionTheme, {
  typography: { fontFamily: headings, ...typography },
  palette: {
    common: { purple: '#483269' },
    primary: { main: '#26374A', light: '#1e2e3d', dark: '#001223', contrastText: '#fff' },
    secondary: { main: '#fff', light: '#F3F5F6', dark: '#757575', contrastText: '#333333' },
    error: { main: '#E8112D' },
    info: { main: '#3A6A8D' },
    complete: { main: '#2F6843' },
    success: { main: '#2F6843' },
    warning: { main: '#FCBA19' },
    gray: { lightest: '#F3F5F6', light: '#CAD0D5' },
    grey: {
      100: '#F3F5F6',
      300: '#DEDEDE',
      400: '#CAD0D5',
      500: '#949494',
      800: '#333333',
      light: '#DEDEDE',
    },
    text: { primary: '#333', secondary: '#757575' },
    chart: { booleanTrue: '#0078A0' },
    tabs: { background: '#FFF' },
    filter: { background: '#415366' },
    action: { focusRing: '0 0 0 1px #FFF, 0 0 0 2px #2360C5, 0 0 0 3px #FFF' },
  },
  components,
});

/** The maker's own edition. */
export const solvaneTheme: ThemeOptions = safeMerge(editionTheme, {
  typography,
  palette: {
    primary: { main: variables['header-background-colour'] },
    error: { main: '#E8112D' },
    complete: { main: '#008751' },
    warning: { main: '#FCBA19' },
    gray: { lightest: '#F3F5F6', light: '#CAD0D5' },
    text: { primary: '#333', secondary: '#757575' },
    chart: { none: '#E1E4E7', booleanTrue: '#4399C8' },
    tabs: { background: '#F5F5F5' },
  },
  components,
});
