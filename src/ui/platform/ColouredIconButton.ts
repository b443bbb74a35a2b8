/*
 * Styles a grey 40-pixel icon button that turns to the primary colour on a tint, 15% opaque on
 * hover and 25% on focus, where the tint replaces the outline.
 */
import IconButton from '@mui/material/IconButton';
import { alpha, styled } from '@mui/material/styles';

export const ColouredIconButton = styled(IconButton)(({ theme: { palette } }) => {
  const tinted = (opacity: number) => ({
    color: palette.primary.main,
    backgroundColor: alpha(palette.primary.main, opacity),
  });
  return {
    width: 40,
    height: 40,
    color: palette.grey[600],
    '&:hover': tinted(0.15),
    '&:focus': { outline: 'none', ...tinted(0.25) },
  };
});
