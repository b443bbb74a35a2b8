/*
 * Renders a glyph as a Material UI `SvgIcon`, scaled by a view box of the glyph's own size and
 * mirrored through `turnedGlyph`. The ref gives the `path`, not the `svg`.
 */
import SvgIcon, { type SvgIconProps } from '@mui/material/SvgIcon';
import type { Ref } from 'react';
import type { Glyph } from './glyph';
import { turnedGlyph } from './turnedGlyph';

type Props = Pick<SvgIconProps, 'color' | 'fontSize'> & { icon: Glyph; ref?: Ref<SVGPathElement> };

export function IconSvg({ icon, color, fontSize, ref }: Props) {
  const [width, height, , , path] = icon.icon;
  return (
    <SvgIcon
      color={color}
      fontSize={fontSize}
      viewBox={`0 0 ${width} ${height}`}
      sx={(theme) => turnedGlyph(theme, icon)}
    >
      <path ref={ref} d={path} />
    </SvgIcon>
  );
}
