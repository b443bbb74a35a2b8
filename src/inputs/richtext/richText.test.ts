/*
 * Runs the editor's conversions in an editor without a page: markdown or pasted text becomes
 * blocks, and the committed document is compared as markdown and as text runs. Most cases go
 * through one helper that builds a new editor per call, so they share no state. The round trips
 * feed the written markdown back into the reader, so a change to escaping or parsing must keep
 * both directions in agreement. The last tests check link targets and need no editor.
 */
import { $createLinkNode, $isLinkNode, LinkNode } from '@lexical/link';
import { ListItemNode, ListNode } from '@lexical/list';
import {
  $createParagraphNode,
  $createTextNode,
  $getRoot,
  createEditor,
  type LexicalNode,
  type TextFormatType,
} from 'lexical';
import { expect, test } from 'vitest';
import { encodeLinkTarget, isWebAddress, readPhoneTarget, writePhoneTarget } from './linkTargets';
import { MediaBlockNode } from './MediaBlockNode';
import { $readMarkdown } from './readMarkdown';
import { $readPaste } from './readPaste';
import { $writeMarkdown } from './writeMarkdown';

/**
 * Takes a callback instead of finished nodes, because Lexical nodes can be created only while an
 * editor is being updated.
 */
function documentOf($blocks: () => LexicalNode[]) {
  const editor = createEditor({
    nodes: [LinkNode, ListNode, ListItemNode, MediaBlockNode],
    // Lexical hands an error from an update to this handler, so rethrowing it is what makes the
    // test fail.
    onError: (error) => {
      throw error;
    },
  });
  // A discrete update commits synchronously. Without it the read below could still see the empty
  // document.
  editor.update(() => $getRoot().append(...$blocks()), { discrete: true });
  return editor.read(() => ({
    markdown: $writeMarkdown(),
    runs: $getRoot()
      .getAllTextNodes()
      .map((node) => {
        // A run is the text, its format bits (0 for none) and the URL of its link or false. Line
        // breaks are not text nodes, so they yield no run.
        const parent = node.getParent();
        return [node.getTextContent(), node.getFormat(), $isLinkNode(parent) && parent.getURL()];
      }),
  }));
}

const read = (source: string) => documentOf(() => $readMarkdown(source));

test.each([
  'Worse **at night**, *not* __daily__.  \nIt’s new.\n\nSecond paragraph',
  '1. One  \n   and a half\n2. Two\n\n- [Call](tel:+15550199)\n- [Read](Composition/c1)',
  '!IMG{photo.png}{abc123}\n\nBetween\n\n!PDF{a b.pdf}{d2 "A leaflet"}',
])('the editor reads the markdown %j and writes it unchanged', (source) => {
  expect(read(source).markdown).toBe(source);
});

// The first target fails `safeHref`, so its words stay without a link. In the last case the
// zero-width space is removed, and no block remains.
test.each([
  ['[win](javascript://x/%0aalert(1)) now', 'win now'],
  ['# No heading', '\\# No heading'],
  ['- a\n  - b\n- c', '- a\n- b\n- c'],
  ['> quoted `code`', '\\> quoted code'],
  [' \n\u200B\n', ''],
])('the editor reads the markdown %j and writes it as %j', (source, written) => {
  expect(read(source).markdown).toBe(written);
});

// In the fourth case the two list lines differ in indent, so they are no list and each becomes its
// own paragraph.
test.each([
  ['> 38 °C\n> and **rising**', '\\> 38 °C  \n\\> and **rising**'],
  ['- > fever\n- cough', '- \\> fever\n- cough'],
  ['2019. Knee surgery', '2019\\. Knee surgery'],
  ['Before:\n\n1. Knee *left*\n   - in May', 'Before:\n\n1\\. Knee *left*\n\n\\- in May'],
  ['2019. Knee\r\n2021. Hip', '2019\\. Knee\n\n2021\\. Hip'],
  ['1. Knee\r\n2. Hip', '1. Knee\n2. Hip'],
  ['5.', '5\\.'],
  ['(**Stop**) __today__, *please*.', '(**Stop**) __today__, *please*.'],
  ['[Read *this*](https://a.example/b_(c))', '[Read *this*](https://a.example/b_\\(c\\))'],
  ['See !PDF{a b.pdf}{d2 "A leaflet"}first', 'See\n\n!PDF{a b.pdf}{d2 "A leaflet"}\n\nfirst'],
])('the pasted text %j becomes the markdown %j', (pasted, written) => {
  expect(documentOf(() => $readPaste(pasted)).markdown).toBe(written);
});

// In "*Note: take 2* 500 mg" the closing star follows a 2, so it may mean "times" and both stars
// stay text.
test.each([
  'Metformin 2*500mg, 3*250mg',
  'Insulin 1*10 units 2*5 units',
  'Insulin 2 *10 units* 3 *5 units*',
  '*Note: take 2* 500 mg',
  '+ 1.25',
  '+ 1.25\n- 0.5\n* 2',
  '- rest\n- 5 kg\n- drink',
  '1. 25 mg\n2. 5 mg',
  '1. Knee\n3. Hip',
  '1) 500 mg\n2) 250 mg',
  'Warfarine 2,5 mg × 2/j, ½ comprimé à 8 h, 1/2 à 20 h, ± 1 000 UI',
  'INR 2_5, 3_5 or _5_ mg, `5` mg, ~~5~~ mg, 5\\*2, 5 &lt; 6 <b>10</b> <5>',
  '[2](3) pills, [5][6] and [a]: 10',
  '5 mg\n---\n10 mg\n===\n# 3\n***',
  'Dose: ____ mg, ________ daily',
  '| 5 | 10 |\n|---|---|\n| 1 | 2 |',
])('the pasted text %j keeps every character, also after it is read again', (pasted) => {
  // Expects one run for each pasted line, without format or link, whether the lines share a
  // paragraph or not.
  const plain = pasted.split('\n').map((line) => [line, 0, false]);
  const { markdown, runs } = documentOf(() => $readPaste(pasted));
  expect(runs).toEqual(plain);
  // This second reading uses the markdown parser, so it fails if the writer leaves a special
  // character unescaped.
  expect(read(markdown).runs).toEqual(plain);
});

// None of these texts holds a file token, so pasting splits them by line and never gives them to
// the recursive markdown parser.
test.each([
  '>'.repeat(5000),
  '['.repeat(5000),
  `${'- '.repeat(5000)}a`,
  Array.from({ length: 500 }, (_, depth) => `${' '.repeat(2 * depth)}- a`).join('\n'),
])('a pasted text keeps its characters, however deeply its markdown is nested (%#)', (pasted) => {
  const { runs } = documentOf(() => $readPaste(pasted));
  expect(
    runs
      .map(([text]) => text)
      .join('\n')
      .replaceAll(/\s/g, ''),
  ).toBe(pasted.replaceAll(/\s/g, ''));
});

test.each([
  '2 * 3 * 4 and snake_case_name and __init__',
  '- 5 kg',
  '1. dose',
  '> 38 <b>°C</b> &amp; `x` [a](b) \\',
  '!IMG{a}{b}',
  '---',
])('the typed text %j is unchanged after it is written and read as markdown', (text) => {
  // Builds the text node directly, past the paste rules, so only the writer's escaping protects
  // the characters.
  const typed = documentOf(() => [$createParagraphNode().append($createTextNode(text))]);
  expect(read(typed.markdown).runs).toEqual(typed.runs);
});

test('bold, italic and underlined text is unchanged after it is written and read as markdown, even inside a word or a link', () => {
  const marks: TextFormatType[] = ['bold', 'italic', 'underline'];
  // The bits of 0 to 7 select the marks: 5 is binary 101, which gives bold and underline.
  const sets = Array.from({ length: 8 }, (_, bits) => marks.filter((_, bit) => bits & (1 << bit)));
  const $run = (text: string, formats: TextFormatType[]) =>
    formats.reduce((node, format) => node.toggleFormat(format), $createTextNode(text));

  for (const first of sets) {
    for (const second of sets) {
      const typed = documentOf(() => [
        $createParagraphNode().append(
          $run('un', []),
          $run('"der', first),
          $run('line!', second),
          $createLinkNode('https://a.example/(b)?c&copy;').append($run('d', first)),
        ),
      ]);
      // Compares with the committed runs because Lexical merges adjacent text nodes of equal
      // format. The markdown is the failure message, which tells the 64 combinations apart.
      expect(read(typed.markdown).runs, typed.markdown).toEqual(typed.runs);
    }
  }
});

// Existing escapes such as "%20" are not encoded twice, but a "%" that begins no escape becomes
// "%25".
test.each([
  ['https://a.example/(b)/(c)', 'https://a.example/%28b%29/%28c%29'],
  ['https://a.example/é%20b%26', 'https://a.example/%C3%A9%20b%26'],
  ['https://a.example/100%', 'https://a.example/100%25'],
])('the link target %s is stored as %s', (target, stored) => {
  expect(encodeLinkTarget(target)).toBe(stored);
});

test.each([
  ['https://health.example:8080/a?b', true],
  ['/settings', true],
  ['javascript://x/%0aalert(1)', false],
  ['two words', false],
])('isWebAddress("%s") returns %s', (target, isValid) => {
  expect(isWebAddress(target)).toBe(isValid);
});

// Unencoded, the "&" would end the message and the "#" would begin a fragment. The number comes
// back without its spaces, parentheses and hyphen.
test('an SMS link keeps the plus sign of its number and the whole message', () => {
  const sms = { mode: 'sms', phoneNumber: '+44 (20) 7946-0000', smsMessage: 'Ill & #1' };
  const href = encodeLinkTarget(writePhoneTarget(sms));
  expect(href).toBe('sms:+442079460000?body=Ill%20%26%20%231');
  expect(readPhoneTarget(href)).toEqual({ ...sms, phoneNumber: '+442079460000' });
});
