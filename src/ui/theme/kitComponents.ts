import type { Theme, ThemeOptions } from '@mui/material/styles';
import type {} from '@mui/x-date-pickers/themeAugmentation';
import { focusRing } from './focusRing';
import { edgeInForcedColours, inForcedColours } from './forcedColours';
import { onHover } from './onHover';

const legibleWhenDisabled = ({ palette }: Theme) => ({
  '&.Mui-disabled': { color: palette.text.disabled },
});

/** Default props and styles that make MUI's components look like those of `src/ui`. */
export const kitComponents: ThemeOptions['components'] = {
  MuiCssBaseline: {
    styleOverrides: (theme) => ({
      body: {
        // White, since text in the secondary colour would lack contrast on a darker background.
        backgroundColor: theme.palette.background.paper,
        fontFamily: `${theme.typography.fontFamily}!important`,
        overflowWrap: 'break-word',
      },
      // `:where` has no specificity, so a link that is styled as a button keeps its own colours.
      ':where(a)': { color: theme['link-text-colour'], borderRadius: 2 },
      [onHover]: { ':where(a:hover)': { color: theme['link-text-hover-colour'] } },
      'a:focus-visible': focusRing(theme),
      '@media print': {
        // Without the dark background of a bar or a button, its light text would hardly be legible.
        body: { printColorAdjust: 'exact' },
        'h1, h2, h3': { breakAfter: 'avoid' },
        'article, li': { breakInside: 'avoid' },
        // An open dialog is printed instead of the page behind it.
        '#app:has(~ .MuiDialog-root:not([aria-hidden]))': { display: 'none' },
        '.MuiBackdrop-root': { display: 'none!important' },
        // The page in a dialog's frame fills the first sheet. Its length is unknown if it comes from
        // another website, and more room could leave blank sheets.
        '.MuiDialog-paper :has(> iframe)': { flex: 'none', height: '85vh', overflow: 'hidden' },
        // Chromium prints nothing of a frame that has been scrolled further than its height here.
        '.MuiDialog-paper iframe': { height: '300cm' },
      },
      // Important, because MUI's own styles for these states are more specific.
      [inForcedColours]: {
        '.Mui-selected, .MuiAutocomplete-option.Mui-focused, [data-selected]': {
          forcedColorAdjust: 'none',
          backgroundColor: 'Highlight!important',
          color: 'HighlightText!important',
          '& *': { color: 'inherit!important' },
        },
        '.Mui-disabled': { color: 'GrayText!important' },
        '.MuiLinearProgress-root, .MuiTooltip-tooltip': { outline: '1px solid' },
        // A border, because a title bar would cover the outline of other boxes.
        '.MuiDialog-paper, .MuiPopover-paper, .MuiPickerPopper-paper': {
          border: '1px solid!important',
        },
        '.MuiLinearProgress-bar': { backgroundColor: 'CanvasText!important' },
      },
    }),
  },
  MuiButtonBase: { defaultProps: { disableRipple: true } },
  MuiButton: {
    styleOverrides: {
      root: ({ theme }) => ({
        minHeight: '2.75rem',
        padding: '0.6rem 1rem',
        fontSize: '1rem',
        lineHeight: 1.375,
        ...legibleWhenDisabled(theme),
        [inForcedColours]: { '&.MuiButton-contained': { border: '2px solid' } },
      }),
    },
  },
  MuiSvgIcon: { styleOverrides: { root: { forcedColorAdjust: 'auto' } } },
  MuiPaper: { styleOverrides: { root: edgeInForcedColours } },
  MuiPickersInputBase: {
    styleOverrides: {
      sectionsContainer: {
        // The format, which an empty date or time field shows.
        variants: [
          { props: { isFieldFocused: false, isFieldValueEmpty: true }, style: { opacity: 0.7 } },
        ],
      },
    },
  },
  MuiClockNumber: {
    styleOverrides: {
      root: {
        variants: [
          // The afternoon's hours, which larger digits would push into those of the morning.
          { props: { isClockNumberInInnerRing: true }, style: { fontSize: 'min(0.875rem, 20px)' } },
        ],
      },
    },
  },
  MuiIconButton: {
    styleOverrides: {
      root: ({ theme }) => legibleWhenDisabled(theme),
      sizeMedium: { minWidth: 48, minHeight: 48 },
    },
  },
};
