import { styled } from '@mui/material/styles';
import { useEffect, useRef } from 'react';
import { Heading2 } from '@/ui';
import { searchMessages } from './searchMessages';

const Box = styled('div')({ '&:focus, &:focus-visible': { outline: 0, boxShadow: 'none' } });

/** Takes the focus at each new count above zero, so that a screen reader announces it. */
export function SearchResultHeading({ resultsCount: count }: { resultsCount: number }) {
  const heading = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (count > 0) heading.current?.focus();
  }, [count]);
  return (
    <Box ref={heading} tabIndex={-1}>
      <Heading2 text={{ ...searchMessages.searchResultsLabel, values: { count } }} />
    </Box>
  );
}
