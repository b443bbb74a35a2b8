/*
 * Checks how a sentence is picked for a hit and how its matches are marked, using one short text
 * with three sentences.
 */
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { HighlightedText, type Position, sentenceWindow } from '.';

const text = 'Wash hands. Wear a mask.\nRest';
/**
 * Takes the first occurrence of each word, so "h" means the one in "Wash" at 3, not the one in
 * "hands".
 */
const at = (...words: string[]): Position[] =>
  words.map((word) => [text.indexOf(word), word.length]);

// With one match each in two sentences, the word listed first wins. Highlights keep the order of
// the words: the sentence starts at 11, so "mask" at 19 becomes 8 and "Wear" at 12 becomes 1.
test.each([
  { words: ['hands'], sentence: { text: 'Wash hands.', highlights: [[5, 5]] } },
  { words: ['Rest'], sentence: { text: 'Rest', highlights: [[0, 4]] } },
  { words: ['mask', 'Wash'], sentence: { text: ' Wear a mask.', highlights: [[8, 4]] } },
  {
    words: ['Wash', 'mask', 'Wear'],
    sentence: {
      text: ' Wear a mask.',
      highlights: [
        [8, 4],
        [1, 4],
      ],
    },
  },
  { words: [], sentence: undefined },
])('sentenceWindow picks the sentence with the most of $words', ({ words, sentence }) => {
  expect(sentenceWindow(text, at(...words))).toEqual(sentence);
});

test('HighlightedText sorts its ranges and merges those that overlap', () => {
  const { container } = renderInKit(
    <HighlightedText content={text} positions={at('mask', 'sh han', 'Wash', 'h')} />,
  );
  expect([...container.querySelectorAll('strong')].map((match) => match.textContent)).toEqual([
    'Wash han',
    'mask',
  ]);
  // Cutting the text into pieces must neither lose nor repeat a character.
  expect(container.textContent).toBe(text);
});
