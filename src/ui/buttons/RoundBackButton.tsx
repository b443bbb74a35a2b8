import type { MouseEventHandler } from 'react';
import { glyphs } from '../icons/glyphs';
import { useDirection } from '../theme/useDirection';
import { IconButton } from './IconButton';

type Props = { onClick?: MouseEventHandler; 'aria-label'?: string; timesIcon?: boolean };

export function RoundBackButton({ timesIcon, ...button }: Props) {
  const isRtl = useDirection() === 'rtl';
  return (
    <IconButton.Primary {...button}>
      <IconButton.PrimaryIcon
        icon={timesIcon ? glyphs.times : glyphs.arrowLeft}
        flip={isRtl ? 'horizontal' : undefined}
      />
    </IconButton.Primary>
  );
}
