import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMessageOrString } from './formatMessageOrString';
import type { Message } from './message';

// By the order in which they were first drawn: a screen comes after the frame around it.
const shownTitles = new Map<number, string>();
let titlesSoFar = 0;

function showInnermost() {
  const innermost = shownTitles.get(Math.max(...shownTitles.keys()));
  if (innermost !== undefined) document.title = innermost;
}

/** Names the document. Of several on the page the innermost holds. */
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
