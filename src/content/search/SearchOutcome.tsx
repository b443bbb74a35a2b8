/*
 * Lays out the result of a search, whatever its content: the count, the hits passed as children,
 * and the state of the query.
 */
import { styled } from '@mui/material/styles';
import type { ComponentProps, ReactNode } from 'react';
import { BodyText, Container, glyphs, Heading2, InheritColourIcon } from '@/ui';
import { QueryStatus } from '../feedWidgets';
import { SearchResultHeading } from './SearchResultHeading';
import { searchMessages } from './searchMessages';

const Centered = styled('div')(({ theme }) => ({
  marginTop: theme.spacing(5),
  color: theme.palette.gray.mediumDark,
  textAlign: 'center',
}));

/**
 * No heading takes the focus at a count of zero, so the `alert` role makes a screen reader
 * announce this text.
 */
const NoSearchResults = () => (
  <Centered role="alert">
    <InheritColourIcon icon={glyphs.search} size="4x" />
    <Heading2 text={searchMessages.noSearchResultsTitle} />
    <BodyText text={searchMessages.noSearchResultsHint} />
  </Centered>
);

type Props = { count: number; query: ComponentProps<typeof QueryStatus>; children: ReactNode };

/** The count and the hits. "No search results" shows only once the content has loaded. */
export function SearchOutcome({ count, query, children }: Props) {
  // The children do not depend on the query state, so hits already found stay visible above the
  // status while other content loads or fails.
  return (
    <Container.Basic>
      {count > 0 && <SearchResultHeading resultsCount={count} />}
      {count === 0 && Boolean(query.data) && <NoSearchResults />}
      {children}
      <QueryStatus name="search" {...query} />
    </Container.Basic>
  );
}
