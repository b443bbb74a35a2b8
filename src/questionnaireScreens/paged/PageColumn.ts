import { styled } from '@mui/material/styles';
import { besideMenu, inHighWindow } from '../topNav/highWindow';
import { sideWidth } from './SidePageMenu';

/** Column for the questions. On wide screens, it is beside the page menu. */
export const PageColumn = styled('div')(({ theme }) => ({
  boxSizing: 'border-box',
  maxWidth: 900,
  padding: theme.spacing(2),
  // A control that gets the focus must not end up under the sticky bars.
  [inHighWindow]: {
    '& :is(a, button, input, select, textarea, [contenteditable])': { scrollMarginTop: '12rem' },
    // A link to a question scrolls it to the middle of the window. Only with larger text do the
    // bars reach that far.
    '& .question-text': { scrollMarginTop: 'calc(24rem - 384px)' },
  },
  [besideMenu(theme)]: { marginInlineStart: sideWidth },
}));
