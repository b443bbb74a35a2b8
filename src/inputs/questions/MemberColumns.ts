import { styled } from '@mui/material/styles';

/** Members of a composite input in equal columns, stacked where these would be too narrow. */
export const MemberColumns = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 11rem), 1fr))',
  columnGap: '1rem',
});
