/*
 * Holds two glyphs on the 20 by 20 square, neither mirrored in right-to-left languages.
 */
import { draw } from './glyph';

export const commentPlus = /* @__PURE__ */ draw(
  'M2 0h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H4l-4 4V2a2 2 0 0 1 2-2m0 2v13l1-1h15V2zm7 2h2v3h3v2h-3v3H9V9H6V7h3z',
);
export const speaker = /* @__PURE__ */ draw(
  'M1 7h4l5-5v16l-5-5H1zm11-1a4.5 4.5 0 0 1 0 8zm0-4.8a9 9 0 0 1 0 17.6v-2.1a7 7 0 0 0 0-13.4z',
);
