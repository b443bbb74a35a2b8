import { useState } from 'react';

const none: ReadonlySet<number> = new Set();

/** The pages that the person has left, by whatever way. */
export function useVisitedPages(currentPage: number): ReadonlySet<number> {
  const [shownPage, setShownPage] = useState(currentPage);
  const [visited, setVisited] = useState(none);
  if (shownPage !== currentPage) {
    setShownPage(currentPage);
    setVisited(new Set([...visited, shownPage]));
  }
  return visited;
}
