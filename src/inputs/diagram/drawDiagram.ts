import { diagramToCanvas, type Point, transformDiagram } from './diagramGeometry';

const halfPinSize = 8.5;

// Not theme colours, since the crosses are part of the image that is sent. The white outline keeps
// them visible on any background.
const crossLayers = [
  { colour: '#FFFFFF', lineWidth: 9 },
  { colour: '#0E44AD', lineWidth: 5 },
];

export type Drawing = { picture: HTMLImageElement; size: number; marks: readonly Point[] };

function drawLayeredX(context: CanvasRenderingContext2D, { x, y }: Point): void {
  context.beginPath();
  for (const slope of [halfPinSize, -halfPinSize]) {
    context.moveTo(x - halfPinSize, y - slope);
    context.lineTo(x + halfPinSize, y + slope);
  }
  context.lineCap = 'round';
  for (const { colour, lineWidth } of crossLayers) {
    context.strokeStyle = colour;
    context.lineWidth = lineWidth;
    context.stroke();
  }
}

export function drawDiagram(canvas: HTMLCanvasElement, { picture, size, marks }: Drawing): void {
  const context = canvas.getContext('2d');
  if (!context) return;
  const fit = transformDiagram(picture, size);
  context.fillStyle = '#FFFFFF';
  context.fillRect(0, 0, size, size);
  context.drawImage(picture, fit.origin.x, fit.origin.y, fit.width, fit.height);
  for (const mark of marks) drawLayeredX(context, diagramToCanvas(mark, fit));
}

/**
 * Returns a JPEG data URL. It uses a new canvas, because the visible one may be unmounted by the
 * time the answer is saved.
 */
export function takeSnapshot(drawing: Drawing): string {
  const canvas = document.createElement('canvas');
  canvas.width = drawing.size;
  canvas.height = drawing.size;
  drawDiagram(canvas, drawing);
  return canvas.toDataURL('image/jpeg', 0.95);
}
