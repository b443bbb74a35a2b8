/*
 * Walks the HTML tree and splits its text nodes in place, wrapping terms in spans that do not
 * wrap.
 */
import type { Element, ElementContent, Root } from 'hast';
import { splitAtTerms } from '@/core/language';

const toElement = (term: string): Element => ({
  type: 'element',
  tagName: 'span',
  properties: { style: 'white-space: nowrap' },
  children: [{ type: 'text', value: term }],
});

function keepWhole(node: Root | Element): void {
  node.children = node.children.flatMap((child): ElementContent[] => {
    if (child.type === 'element') keepWhole(child);
    if (child.type !== 'text') return [child as ElementContent];
    // Terms are at the odd places: "Has COVID-19 now" would give "Has ", "COVID-19" and " now".
    return splitAtTerms(child.value).map((value, place) =>
      place % 2 ? toElement(value) : { type: 'text', value },
    );
  });
}

/** Keeps lines from breaking inside terms such as "COVID-19". */
export const wholeTermsPlugin = () => keepWhole;
