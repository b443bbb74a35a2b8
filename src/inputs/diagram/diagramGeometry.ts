export type Point = { x: number; y: number };
type Size = { width: number; height: number };

/** Position and size of the image on the canvas. `scaling` is image pixels per canvas pixel. */
type Fit = Size & { origin: Point; scaling: number };

const removeReach = 20;

/**
 * Width and height of the square canvas. The borders of the canvas and of the box around the canvas
 * are not included.
 */
export function canvasSizeFor(containerWidth: number): number {
  return Math.max(0, Math.min(containerWidth, 530) - 8);
}

/** Scales the image to the largest size at which all of it fits, and centres it. */
export function transformDiagram(picture: Size, canvasSize: number): Fit {
  const scaling = Math.max(picture.width, picture.height) / canvasSize;
  const width = picture.width / scaling;
  const height = picture.height / scaling;
  const origin = { x: (canvasSize - width) / 2, y: (canvasSize - height) / 2 };
  return { origin, width, height, scaling };
}

export function canvasToDiagram({ x, y }: Point, { origin, scaling }: Fit): Point {
  return { x: Math.round((x - origin.x) * scaling), y: Math.round((y - origin.y) * scaling) };
}

export function diagramToCanvas({ x, y }: Point, { origin, scaling }: Fit): Point {
  return { x: origin.x + x / scaling, y: origin.y + y / scaling };
}

const isCollision = ({ x, y }: Point, { origin, width, height }: Omit<Fit, 'scaling'>) =>
  x >= origin.x && x <= origin.x + width && y >= origin.y && y <= origin.y + height;

/** Returns the same array when the click is outside the image. */
export function addMark(marks: readonly Point[], click: Point, fit: Fit): readonly Point[] {
  return isCollision(click, fit) ? [...marks, canvasToDiagram(click, fit)] : marks;
}

/**
 * Removes the mark nearest to the click, or the latest of several at the same distance. Returns the
 * same array when no mark is near enough.
 */
export function removeMark(marks: readonly Point[], click: Point, fit: Fit): readonly Point[] {
  const offsets = marks.map((mark) => {
    const { x, y } = diagramToCanvas(mark, fit);
    return [Math.abs(x - click.x), Math.abs(y - click.y)];
  });
  const distances = offsets.map((offset) => Math.hypot(...offset));
  const nearest = distances.lastIndexOf(Math.min(...distances));
  const isInReach = offsets[nearest]?.every((offset) => offset <= removeReach);
  return isInReach ? marks.filter((_, index) => index !== nearest) : marks;
}
