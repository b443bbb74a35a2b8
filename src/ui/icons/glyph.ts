/** An icon as an SVG path, with its size. */
export type Glyph = {
  icon: readonly [
    width: number,
    height: number,
    ligatures: readonly string[],
    codePoint: string,
    path: string,
  ];
  /** True for icons that point left or right. They are mirrored in right-to-left languages. */
  turns?: boolean;
};

export const draw = (path: string): Glyph => ({ icon: [20, 20, [], '', path] });
export const drawTurning = (path: string): Glyph => ({ ...draw(path), turns: true });
