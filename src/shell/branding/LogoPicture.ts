import { styled } from '@mui/material/styles';
import { groundInForcedColours } from '@/ui';

/** A logo that is made for a white background. */
export const LogoPicture = styled('img')(({ theme }) =>
  groundInForcedColours(theme.palette.common.white),
);
