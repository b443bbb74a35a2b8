import type { Theme } from '@mui/material/styles';

/**
 * Media query for the styles that keep a questionnaire's bars visible. In lower windows, and on
 * paper, the bars scroll with the page, because they would leave too little room for the questions.
 * In `em`, because bars also grow when the browser enlarges only the text.
 */
export const inHighWindow = '@media screen and (min-height: 25em)';

/** Media query for windows with room for the page menu beside the questions. */
export const besideMenu = ({ breakpoints }: Theme) =>
  `${inHighWindow} and (min-width: ${breakpoints.values.md}px)`;
