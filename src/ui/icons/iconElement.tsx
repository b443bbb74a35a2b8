/*
 * Turns a glyph into an `IconSvg` element without colour or size.
 */
import type { Glyph } from './glyph';
import { IconSvg } from './IconSvg';

export const iconElement = (icon: Glyph) => <IconSvg icon={icon} />;
