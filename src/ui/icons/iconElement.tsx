import type { Glyph } from './glyphs';
import { IconSvg } from './IconSvg';

export const iconElement = (icon: Glyph) => <IconSvg icon={icon} />;
