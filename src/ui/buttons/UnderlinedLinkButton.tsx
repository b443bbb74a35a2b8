/*
 * Adds a permanent underline and an optional pair of colours to `LinkButton`.
 */
import { styled } from '@mui/material/styles';
import { onHover } from '../theme/onHover';
import { LinkButton, type LinkButtonProps } from './LinkButton';

type Colours = { colour?: string; hoverColour?: string };

/** `colour` and `hoverColour` take effect only when both are set. */
export const UnderlinedLinkButton = styled(LinkButton, {
  // The two colours only feed the style function below, so they stop here instead of going on to
  // `LinkButton`.
  shouldForwardProp: (name) => name !== 'colour' && name !== 'hoverColour',
})<LinkButtonProps & Colours>(({ colour, hoverColour }) => ({
  textDecoration: 'underline',
  ...(colour && hoverColour && { color: colour, [onHover]: { '&:hover': { color: hoverColour } } }),
}));
