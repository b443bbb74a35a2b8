import type { Page } from 'playwright-core';

/** Returns the terms of the page, such as "COVID-19", that a line break cuts at a hyphen. */
export function brokenTerms(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const broken: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = texts.nextNode(); node; node = texts.nextNode()) {
      // Announcements for screen readers stand in an invisible box of one pixel.
      if (node.parentElement?.closest('[aria-live]')) continue;
      for (const { 0: term, index } of (node.nodeValue ?? '').matchAll(/\b\w+(?:-\d+)+\b/g)) {
        const range = document.createRange();
        range.setStart(node, index);
        range.setEnd(node, index + term.length);
        const lines = new Set([...range.getClientRects()].map(({ top }) => top));
        if (lines.size > 1) broken.push(`${term} in "${node.parentElement?.textContent}"`);
      }
    }
    return broken;
  });
}
