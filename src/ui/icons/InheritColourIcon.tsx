import { keyframes, styled } from '@mui/material/styles';
import type { CSSProperties } from 'react';
import type { Glyph } from './glyph';
import { turnedGlyph } from './turnedGlyph';

// Relative to the font size, so that an icon grows with the text beside it.
const sizes = {
  xs: '0.875em',
  lg: '1.375em',
  '2x': '2em',
  '3x': '3em',
  '4x': '4em',
  '7x': '7em',
  '9x': '9em',
};

const flips = { horizontal: 'scaleX(-1)', vertical: 'scaleY(-1)', both: 'scale(-1)' };

const turn = keyframes({ to: { transform: 'rotate(360deg)' } });

const Drawing = styled('svg')<{ $icon: Glyph }>(({ theme, $icon }) => ({
  ...turnedGlyph(theme, $icon),
  display: 'inline-block',
  // In high-contrast modes an SVG keeps its colours by default; an icon takes that of the text.
  forcedColorAdjust: 'auto',
  flexShrink: 0,
  height: '1em',
  overflow: 'visible',
  verticalAlign: '-0.125em',
  '&.spinning': {
    animation: `${turn} 2s linear infinite`,
    '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
  },
}));

type Props = {
  icon: Glyph;
  size?: keyof typeof sizes;
  flip?: keyof typeof flips;
  spin?: boolean;
  /** Without a title the icon is decoration, and screen readers pass over it. */
  title?: string;
  className?: string;
  style?: CSSProperties;
};

/** Renders an icon in the colour and font size of the surrounding text. */
export function InheritColourIcon(props: Props) {
  const { icon, size, flip, spin, title, className, style } = props;
  const [width, height, , , path] = icon.icon;
  return (
    <Drawing
      $icon={icon}
      viewBox={`0 0 ${width} ${height}`}
      className={[className, spin && 'spinning'].filter(Boolean).join(' ')}
      style={{ fontSize: size && sizes[size], transform: flip && flips[flip], ...style }}
      fill="currentColor"
      focusable="false"
      {...(title ? { role: 'img' } : { 'aria-hidden': true })}
    >
      {title && <title>{title}</title>}
      <path d={path} />
    </Drawing>
  );
}
