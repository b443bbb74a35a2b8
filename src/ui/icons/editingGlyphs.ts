import { draw, drawTurning } from './glyph';

/**
 * The inner outlines run against the outer one, so the default fill rule leaves them open as
 * holes.
 */
export const bold = /* @__PURE__ */ draw(
  'M4 2h7a4.2 4.2 0 0 1 3 7.3A4.6 4.6 0 0 1 11.8 18H4zm3.2 2.8v3.6h3.4a1.8 1.8 0 0 0 0-3.6zm0 6.3v4.1h4.1a2.05 2.05 0 0 0 0-4.1z',
);
export const italic = /* @__PURE__ */ draw('M8 2h9v2h-3.3L8.7 16H12v2H3v-2h3.3l5-12H8z');
export const underline = /* @__PURE__ */ draw(
  'M4 1h2.4v8a3.6 3.6 0 0 0 7.2 0V1H16v8A6 6 0 0 1 4 9zM3 17h14v2H3z',
);
export const listBulleted = /* @__PURE__ */ drawTurning(
  'M1 4a1.6 1.6 0 1 0 3.2 0A1.6 1.6 0 1 0 1 4m0 6a1.6 1.6 0 1 0 3.2 0A1.6 1.6 0 1 0 1 10m0 6a1.6 1.6 0 1 0 3.2 0A1.6 1.6 0 1 0 1 16M7 3h12v2H7zm0 6h12v2H7zm0 6h12v2H7z',
);
/**
 * Not a turning glyph, unlike the bulleted list: mirroring would reverse its digits.
 */
export const listNumbered = /* @__PURE__ */ draw(
  'M1 1h3v7H2.5V2.5H1zm-.5 10H5v4.2H2v1.4h3V18H.5v-4.2h3v-1.4h-3zM8 3h11v2H8zm0 6h11v2H8zm0 6h11v2H8z',
);
export const turnBack = /* @__PURE__ */ drawTurning(
  'M1 7l6-5v4h6a6 6 0 0 1 0 12H7v-2h6a4 4 0 0 0 0-8H7v4z',
);
/**
 * The same outline as `turnBack` with each x replaced by 20 - x.
 */
export const turnForward = /* @__PURE__ */ drawTurning(
  'M19 7l-6-5v4H7a6 6 0 0 0 0 12h6v-2H7a4 4 0 0 1 0-8h6v4z',
);
export const mapMarkerSlash = /* @__PURE__ */ draw(
  'M16 8.2C16 4.57 13.35 2 10 2s-6 2.57-6 6.2c0 2.34 1.95 5.44 6 9.14 4.05-3.7 6-6.8 6-9.14M10 0c4.2 0 8 3.22 8 8.2 0 3.32-2.67 7.25-8 11.8-5.33-4.55-8-8.48-8-11.8C2 3.22 5.8 0 10 0M1.4 0 20 18.6 18.6 20 0 1.4z',
);
export const wand = /* @__PURE__ */ draw(
  'M1 17 12 6l2 2L3 19zM16 0l1 3 3 1-3 1-1 3-1-3-3-1 3-1zM6 1l.7 1.8 1.8.7-1.8.7L6 6l-.7-1.8-1.8-.7 1.8-.7zm10.5 10 .7 1.8 1.8.7-1.8.7-.7 1.8-.7-1.8-1.8-.7 1.8-.7z',
);
