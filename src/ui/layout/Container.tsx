import { styled } from '@mui/material/styles';

const Column = styled('div')({ boxSizing: 'border-box', width: '100%', margin: '0 auto' });

/** The column of a screen. */
export const Container = {
  Basic: styled(Column)({
    maxWidth: '710px',
    paddingInline: '1.875rem',
    '@media (max-width: 360px)': { paddingInline: '0.9375rem' },
  }),
  Wide: styled(Column)({ maxWidth: '670px', paddingInline: '0.625rem' }),
};
