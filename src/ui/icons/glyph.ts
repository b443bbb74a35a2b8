/** A drawing of the icon set: width, height, ligatures, code point and path. */
export type Glyph = {
  icon: readonly [
    width: number,
    height: number,
    ligatures: readonly string[],
    codePoint: string,
    path: string,
  ];
  /** It points along the line, and so turns round where lines run from right to left. */
  turns?: boolean;
};

export const draw = (path: string): Glyph => ({ icon: [20, 20, [], '', path] });
export const drawTurning = (path: string): Glyph => ({ ...draw(path), turns: true });
