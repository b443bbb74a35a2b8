/**
 * Draws the sign inside a chart's dot as SVG paths around a centre point. The path functions only
 * calculate strings, and `MarkSign` chooses one by the value and adds the shared white stroke.
 */
export function checkMarkPath(cx: number, cy: number, size: number): string {
  const points = [
    [cx - size / 1.8, cy - size / 8],
    [cx - size / 8, cy + size / 3.5],
    [cx + size / 1.5, cy - size / 2],
  ];
  return `M${points.join('L')}`;
}

/**
 * The strokes are separate paths that each begin with a move, so they can also be joined into one.
 * For (0, 0, 8) they are "M-4,-4L4,4" and "M4,-4L-4,4".
 */
export function crossMarkPath(cx: number, cy: number, size: number): [string, string] {
  const [left, right, top, bottom] = [cx - size / 2, cx + size / 2, cy - size / 2, cy + size / 2];
  return [`M${left},${top}L${right},${bottom}`, `M${right},${top}L${left},${bottom}`];
}

const stroke = { fill: 'none', stroke: 'white', strokeWidth: 3 };

/** A white check mark, cross or question mark inside a dot. Other values have no sign. */
export function MarkSign({ value, size }: { value: string; size: number }) {
  switch (value) {
    case 'true':
    case 'positive':
      return <path d={checkMarkPath(-0.5, 1, size)} {...stroke} />;
    case 'negative':
      return <path d={crossMarkPath(0, 0, size).join('')} {...stroke} />;
    case 'indeterminate':
      return (
        <text y={4.5} textAnchor="middle" fontSize={12} fill="white" stroke="white">
          ?
        </text>
      );
    default:
      return null;
  }
}
