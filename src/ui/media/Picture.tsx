import Avatar from '@mui/material/Avatar';
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { Glyph } from '../icons/glyph';
import { InheritColourIcon } from '../icons/InheritColourIcon';

const Frame = styled(Avatar)(({ theme }) => ({
  width: '100%',
  height: 'auto',
  minHeight: '5em',
  backgroundColor: theme['default-secondary-background-colour'],
  color: theme['default-secondary-text-colour'],
  fontSize: 'inherit',
  '& img': { height: 'auto' },
}));

type Props = {
  src?: string;
  alt?: string;
  icon: Glyph;
  className?: string;
  children?: ReactNode;
};

/**
 * Fills the width of its container. Renders the children, or else the icon, if the image fails to
 * load.
 */
export const Picture = ({ icon, children, ...picture }: Props) => (
  <Frame variant="square" {...picture}>
    {children ?? <InheritColourIcon icon={icon} size="3x" title={picture.alt || undefined} />}
  </Frame>
);
