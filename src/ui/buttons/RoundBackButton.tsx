/*
 * Draws the primary round button with an arrow, or with `glyphs.times` on request, and leaves the
 * click and the label to the caller.
 */
import type { MouseEventHandler } from 'react';
import * as glyphs from '../icons/glyphs';
import { IconButton } from './IconButton';

type Props = { onClick?: MouseEventHandler; 'aria-label'?: string; timesIcon?: boolean };

export const RoundBackButton = ({ timesIcon, ...button }: Props) => (
  <IconButton.Primary {...button}>
    <IconButton.PrimaryIcon icon={timesIcon ? glyphs.times : glyphs.arrowLeft} />
  </IconButton.Primary>
);
