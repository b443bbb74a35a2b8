import type { Position } from './matchPositions';

/** The positions in `highlights` are relative to the start of `text`. */
type SentenceWindow = { text: string; highlights: Position[] };

/**
 * Returns the sentence of `text` that contains the most of the `positions`, with its closing
 * delimiter. Of several such sentences, returns the one whose position comes first in `positions`.
 */
export function sentenceWindow(
  text: string,
  positions: readonly Position[],
  delimiters: readonly string[] | string = ['.', '\n'],
): SentenceWindow | undefined {
  const windows = new Map<string, SentenceWindow>();
  for (const [start, length] of positions) {
    let first = start;
    while (first > 0 && !delimiters.includes(text.charAt(first - 1))) first -= 1;
    let last = start + length;
    while (last < text.length && !delimiters.includes(text.charAt(last))) last += 1;

    const key = `${first}-${last}`;
    const sentence = windows.get(key) ?? { text: text.slice(first, last + 1), highlights: [] };
    sentence.highlights.push([start - first, length]);
    windows.set(key, sentence);
  }
  return [...windows.values()].sort((a, b) => b.highlights.length - a.highlights.length)[0];
}
