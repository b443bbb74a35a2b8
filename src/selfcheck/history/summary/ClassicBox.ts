import { styled } from '@mui/material/styles';
import { runtimeConfig } from '@/core/settings';

/** The border around a table of the summary in the legacy layout. */
export const ClassicBox = styled('div')(({ theme }) => ({
  maxWidth: runtimeConfig.isEVApp ? undefined : 350,
  border: `1px solid ${theme.palette.gray.light}`,
  borderRadius: 6,
  overflow: 'hidden',
  '& table': { tableLayout: 'fixed' },
  '& thead': { backgroundColor: theme.palette.background.secondary },
}));
