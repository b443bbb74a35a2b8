import Avatar from '@mui/material/Avatar';
import { styled } from '@mui/material/styles';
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

type Props = { src?: string; alt?: string; icon: Glyph; className?: string };

/** Fills its box; the icon stands for a picture that cannot be shown. */
export const Picture = ({ icon, ...picture }: Props) => (
  <Frame variant="square" {...picture}>
    <InheritColourIcon icon={icon} size="3x" title={picture.alt || undefined} />
  </Frame>
);
