import type { Page } from 'playwright-core';
import { expect } from './expect';
import { setTextSize } from './setTextSize';

const smallPhone = { width: 360, height: 640 };

/** Texts may run past the edge of these, because they scroll or show by themselves. */
const movingParts = '[role=tablist], [aria-roledescription=carousel], .leaflet-container';

/** Returns the texts that an edge cuts off. Some of them could be scrolled into view sideways. */
function clippedTexts(page: Page): Promise<string[]> {
  return page.evaluate((exceptions) => {
    const tolerance = 2;
    const pageBox = new DOMRect(0, 0, innerWidth, innerHeight);

    /** Returns the boxes that can cut off the text of an element, from the inside out. */
    function frames(element: Element): DOMRect[] {
      const found = [pageBox];
      for (let frame: Element | null = element; frame; frame = frame.parentElement) {
        const { overflowX, textOverflow, position, clipPath, clip } = getComputedStyle(frame);
        const isForScreenReaders =
          clipPath !== 'none' || clip !== 'auto' || frame.clientWidth === 1;
        if (isForScreenReaders || textOverflow === 'ellipsis') return [];
        if (overflowX !== 'visible') found.push(frame.getBoundingClientRect());
        if (position === 'fixed') break;
      }
      return found;
    }

    const clipped = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode as Text;
      const isShown = parentElement?.checkVisibility({
        opacityProperty: true,
        visibilityProperty: true,
      });
      if (!data.trim() || !isShown || parentElement?.closest(exceptions)) continue;
      const range = document.createRange();
      range.selectNodeContents(texts.currentNode);
      const lines = [...range.getClientRects()].filter(({ width }) => width > tolerance);
      const isCut = frames(parentElement as Element).some((frame) =>
        lines.some(
          (line) => line.right > frame.right + tolerance || line.left < frame.left - tolerance,
        ),
      );
      if (isCut) clipped.add(data.trim());
    }

    const pen = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    for (const field of document.querySelectorAll('select')) {
      const { font, paddingLeft, paddingRight, textOverflow } = getComputedStyle(field);
      if (textOverflow === 'ellipsis') continue;
      const room =
        field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
      const chosen = field.selectedOptions[0]?.text ?? '';
      pen.font = font;
      if (field.checkVisibility() && pen.measureText(chosen).width > room + tolerance)
        clipped.add(chosen);
    }
    return [...clipped];
  }, movingParts);
}

/** Fails if a text cannot be read whole on a small phone, by default with text twice as large. */
export async function expectReadable(page: Page, textSize = 2) {
  const window = page.viewportSize();
  await page.setViewportSize(smallPhone);
  await setTextSize(page, textSize);
  try {
    await expect.poll(() => clippedTexts(page), 'texts that an edge cuts off').toEqual([]);
  } finally {
    await setTextSize(page, 1);
    if (window) await page.setViewportSize(window);
  }
}
