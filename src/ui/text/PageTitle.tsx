import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMessageOrString } from './formatMessageOrString';
import type { Message } from './message';

// Keys count up in the order of the first render. A screen renders after the frame around it, so
// the highest key belongs to the innermost title.
const shownTitles = new Map<number, string>();
let titlesSoFar = 0;

function showInnermost() {
  const innermost = shownTitles.get(Math.max(...shownTitles.keys()));
  if (innermost !== undefined) document.title = innermost;
}

/** Sets the document title. Of several titles on the page the innermost one is used. */
export function PageTitle({ title }: { title?: string | Message }) {
  const intl = useIntl();
  const [place] = useState(() => ++titlesSoFar);
  const text = title && formatMessageOrString(intl, title);

  useEffect(() => {
    if (!text) return;
    shownTitles.set(place, text);
    showInnermost();
    return () => {
      shownTitles.delete(place);
      showInnermost();
    };
  }, [place, text]);

  return null;
}
