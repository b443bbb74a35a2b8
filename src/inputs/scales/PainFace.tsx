/**
 * Draws a face for a pain level as an SVG on a 100 by 100 grid. Brows and mouth are joined into
 * one path, which works with empty brows because each mouth starts with its own absolute move. The
 * severe face also gets a filled mouth and tears.
 */
const drawings = {
  none: { fill: '#A5DB9B', brows: '', mouth: 'M30 60q20 24 40 0' },
  mild: { fill: '#FFE58A', brows: '', mouth: 'M34 69h32' },
  moderate: { fill: '#FFBE7A', brows: 'M26 32l14-5M74 32l-14-5', mouth: 'M33 73q17-14 34 0' },
  severe: { fill: '#F59488', brows: 'M24 34l16-9M76 34l-16-9', mouth: 'M31 77q19-32 38 0z' },
};

export type PainLevel = keyof typeof drawings;

/**
 * The eyes set no fill and inherit this one from the SVG.
 */
const ink = '#3B2F2F';

/**
 * Hidden from screen readers, because the text beside it or the name of its radio button says the
 * same.
 */
export function PainFace({ level, size }: { level: PainLevel; size: number | string }) {
  const { fill, brows, mouth } = drawings[level];
  return (
    <svg viewBox="0 0 100 100" width={size} aria-hidden="true" fill={ink} style={{ flexShrink: 0 }}>
      <g stroke={ink} strokeWidth="3.5" strokeLinecap="round" strokeLinejoin="round">
        <circle cx="50" cy="50" r="47" fill={fill} />
        <path d={brows + mouth} fill={level === 'severe' ? ink : 'none'} />
      </g>
      <circle cx="35" cy="42" r="5" />
      <circle cx="65" cy="42" r="5" />
      {level === 'severe' && (
        <path d="M25 49q-7 10 0 12q7-2 0-12M75 49q-7 10 0 12q7-2 0-12" fill="#2F7FD1" />
      )}
    </svg>
  );
}
