/*
 * Builds a complete MUI theme with `createTheme`, from the type scale and palette to the padding
 * of buttons. The constants and the `text` helper feed several entries at once, so a change to one
 * spreads: `slate` is both the primary text colour and the text colour on info, success and
 * warning surfaces. The palette also holds keys that MUI lacks, such as `translucent` and
 * `riskStatus`.
 */
import { createTheme } from '@mui/material/styles';

/**
 * In px. It is the factor of `theme.spacing`, so `spacing(2)` gives 16px, and also the margin
 * below a `gutterBottom` text.
 */
const spacingUnit = 8;
const white = '#ffffff';
const slate = '#334155';

/**
 * The line height follows the variant's own font size: 1.75rem gives lines of 2.1875rem.
 */
const text = (fontWeight: number, fontSize: string) => ({
  fontWeight,
  fontSize,
  lineHeight: '1.25em',
});

/**
 * Shared by the root and the outlined variant, while text buttons get a smaller padding.
 */
const buttonPadding = { padding: '0.875rem 2.5rem' };

/** The theme of the organisations' screens. The public screens use only a few of its colours. */
export const platformTheme = createTheme({
  spacing: spacingUnit,
  shape: { borderRadius: 8 },
  breakpoints: { values: { xs: 0, sm: 600, md: 768, lg: 1200, xl: 1920 } },
  typography: {
    fontFamily: 'Lato,sans-serif',
    h1: text(900, '1.75rem'),
    h2: text(700, '1.125rem'),
    h3: text(700, '1rem'),
    h4: text(700, '1rem'),
    h5: text(700, '1rem'),
    h6: text(700, '1rem'),
    body1: text(400, '1rem'),
    body2: text(400, '0.875rem'),
    subtitle1: text(400, '1rem'),
    subtitle2: text(400, '0.75rem'),
    button: { fontWeight: 700, lineHeight: '1.25em', textTransform: 'none' },
  },
  palette: {
    primary: { light: '#98C6E5', main: '#33619B', dark: '#26467B', contrastText: white },
    secondary: { light: '#B1DFD6', main: '#1FA68D', dark: '#00795F', contrastText: white },
    info: { light: '#CAE9FF', main: '#68C3FF', dark: '#4496EC', contrastText: slate },
    success: { light: '#E1F1EB', main: '#B6DCCD', dark: '#479E7A', contrastText: slate },
    error: { light: '#E77072', main: '#C91D25', dark: '#BA0A19', contrastText: white },
    warning: { light: '#EED242', main: '#E8A530', dark: '#E27F21', contrastText: slate },
    background: { default: white },
    grey: { 100: '#F2F2F3', 300: '#C8CDD0', 700: '#757575', 900: '#415058' },
    text: { primary: slate, secondary: '#475569', disabled: '#757575', hint: '#C4C4C4' },
    divider: '#C8CDD0',
    translucent: {
      primary: { main: { 10: '#eaeff4', 20: '#d6dfeb' } },
      info: { light: { 50: '#cce2f1' } },
      warning: { main: { 30: '#f9e5c4' }, light: { 10: '#f9f2ca' } },
      error: { main: { 20: '#f6d5d4' }, light: { 50: '#fbe3e2' } },
      success: { dark: { 10: '#edf5f2' }, light: { 50: '#E1F1EB' } },
    },
    riskStatus: { green: '#2E9A6F', red: '#E8566A', grey: '#424242' },
  },
  components: {
    MuiTypography: { styleOverrides: { gutterBottom: { marginBottom: spacingUnit } } },
    MuiButton: {
      styleOverrides: {
        root: buttonPadding,
        outlined: buttonPadding,
        text: { padding: '0.45rem 0.625rem' },
      },
    },
  },
});
