import type { ThemeOptions } from '@mui/material/styles';
import { everyTextVariant } from './everyTextVariant';

const fontFamily = 'EV Sans,Helvetica,Arial,sans-serif!important';

/** The province edition's theme, on which the other editions are built. */
export const editionTheme = {
  typography: {
    htmlFontSize: 16,
    // Normal size of Apple's system font in px. It is larger if the person has enlarged the font.
    appleSystemBodyFontSize: 17,
    ...everyTextVariant({ headings: fontFamily, texts: fontFamily }),
    h2: {
      fontFamily,
      fontSize: '1.5rem',
      fontWeight: 400,
      lineHeight: 1.334,
      letterSpacing: '0em',
    },
    button: { fontFamily, textTransform: 'none' },
  },
  breakpoints: { values: { xs: 0, sm: 600, md: 960, lg: 1200, xl: 1920 } },
  palette: {
    primary: { main: '#003366' },
    secondary: { main: '#fff', light: '#F3F5F6', dark: '#757575', contrastText: '#333333' },
    error: { main: '#D8292F' },
    warning: { main: '#FCBA19' },
    action: {
      active: '#457ca2',
      hover: '#E6EBEB',
      selected: '#28659a',
      focusRing: '0 0 0 1px #FFF, 0 0 0 2px #2360C5, 0 0 0 3px #FFF',
      hoverRing: '0 0 0 1px #FFF, 0 0 0 2px #757575, 0 0 0 3px #FFF',
    },
    background: { default: '#F8FBFA', secondary: '#E6EBEB' },
    complete: { main: '#2E8540' },
    gray: {
      lightest: '#F2F2F2',
      light: '#DEDEDE',
      medium: '#C3C3C3',
      mediumDark: '#757575',
      dark: '#494949',
    },
    // Disabled text has the same colour as secondary text, since it must stay legible.
    text: { primary: '#494949', secondary: '#757575', disabled: '#757575' },
    tabs: { background: '#38598A' },
    dropdown: { focusOutline: '#4399C8', focusBackground: '#E3F0F7' },
    chart: {
      none: '#909090',
      booleanTrue: '#6AA9E4',
      mild: '#A7900C',
      moderate: '#DB7A00',
      severe: '#E02900',
    },
    riskStatus: { expired: '#444C5E', green: '#14BE9E', red: '#FC6453', unknown: '#EFF5F5' },
  },
  components: {
    MuiBottomNavigationAction: {
      styleOverrides: {
        label: { fontFamily, fontSize: '0.75rem', '&.Mui-selected': { fontSize: '0.75rem' } },
      },
    },
  },
} satisfies ThemeOptions;
