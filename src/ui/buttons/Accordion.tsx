/*
 * Renders a button that shows and hides a region of content below it. The open state starts as
 * false, lives in this component, and sets the region's `display`, the angle of the caret and
 * `aria-expanded` together. The children stay mounted while the region is closed, so state inside
 * them survives closing and reopening.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useId, useState } from 'react';
import * as glyphs from '../icons/glyphs';
import type { TextOrMessage } from '../text/message';
import { transition } from '../theme/transition';
import { Button } from './Button';
import { baseButtonStyles } from './baseButtonStyles';

/**
 * When open, the caret is turned by 90 degrees to point down. When closed, it points in the
 * reading direction: 0 degrees from left to right, 180 from right to left.
 */
const Caret = styled(Button.Icon)<{ $open: boolean }>(({ theme, $open }) => ({
  transform: `rotate(${$open ? 90 : theme.direction === 'rtl' ? 180 : 0}deg)`,
  transition: `transform ${transition.duration}ms ${transition.easing}`,
  '@media (prefers-reduced-motion: reduce)': { transition: 'none' },
}));

const Region = styled('section')<{ $open: boolean }>(({ theme, $open }) => ({
  display: $open ? 'block' : 'none',
  // The region overlaps the button by 4 px, so that no gap shows at the button's rounded corners.
  marginTop: -4,
  paddingTop: 4,
  border: `1px solid ${theme.palette.secondary.dark}`,
  borderTop: 0,
  borderRadius: `0 0 ${baseButtonStyles.buttonRadius} ${baseButtonStyles.buttonRadius}`,
  overflowX: 'auto',
}));

type Props = { title?: TextOrMessage; onClick?: () => void; children?: ReactNode };

export function Accordion({ title, onClick, children }: Props) {
  // Each instance gets its own id, so the two ARIA references still pair the right button and
  // region when a page holds several accordions.
  const id = useId();
  const buttonId = `accordion${id}button`;
  const regionId = `accordion${id}region`;
  const [isOpen, setIsOpen] = useState(false);

  // The callback runs on closing as well as on opening, and doesn't learn which of the two it was.
  const toggle = () => {
    onClick?.();
    setIsOpen(!isOpen);
  };

  return (
    <>
      <Button.Secondary
        fullWidth
        text={title}
        id={buttonId}
        aria-controls={regionId}
        aria-expanded={isOpen}
        startIcon={<Caret icon={glyphs.chevronRight} $open={isOpen} />}
        onClick={toggle}
      />
      <Region role="region" id={regionId} aria-labelledby={buttonId} $open={isOpen}>
        {children}
      </Region>
    </>
  );
}
