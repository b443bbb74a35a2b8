import useMediaQuery from '@mui/material/useMediaQuery';

export const useIsSmallScreen = () => useMediaQuery('(max-width: 360.95px)');
