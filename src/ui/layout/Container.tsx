import { styled } from '@mui/material/styles';

const Column = styled('div')({ boxSizing: 'border-box', width: '100%', margin: '0 auto' });

/** The centred column that limits the width of a screen's content. */
export const Container = {
  Basic: styled(Column)({
    maxWidth: '710px',
    // In px, because large text needs the room.
    paddingInline: 30,
    '@media (max-width: 360px)': { paddingInline: 15 },
  }),
  Wide: styled(Column)({ maxWidth: '670px', paddingInline: '0.625rem' }),
};
