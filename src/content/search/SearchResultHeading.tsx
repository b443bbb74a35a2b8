import { styled } from '@mui/material/styles';
import type { Ref } from 'react';
import { Heading2 } from '@/ui';
import { searchMessages } from './searchMessages';

const Box = styled('div')({ '&:focus, &:focus-visible': { outline: 0, boxShadow: 'none' } });

type Props = { resultsCount: number; ref?: Ref<HTMLDivElement> };

/** Can take the focus, so that a screen reader announces the count. */
export const SearchResultHeading = ({ resultsCount, ref }: Props) => (
  <Box ref={ref} tabIndex={-1}>
    <Heading2 text={{ ...searchMessages.searchResultsLabel, values: { count: resultsCount } }} />
  </Box>
);
