import { styled } from '@mui/material/styles';
import { onHover } from '../theme/onHover';
import { LinkButton, type LinkButtonProps } from './LinkButton';

type Colours = { colour?: string; hoverColour?: string };

/** Its own colours hold only when both are given. */
export const UnderlinedLinkButton = styled(LinkButton, {
  shouldForwardProp: (name) => name !== 'colour' && name !== 'hoverColour',
})<LinkButtonProps & Colours>(({ colour, hoverColour }) => ({
  textDecoration: 'underline',
  ...(colour && hoverColour && { color: colour, [onHover]: { '&:hover': { color: hoverColour } } }),
}));
