/*
 * Checks which markup the media marks and underline rules produce, and which data later rules can
 * read from a media node. `StoredFile` is replaced by a function that prints `[id,alt]`, so each
 * expected string shows the id and title that reached it.
 */
import { waitFor } from '@testing-library/react';
import type { Root } from 'mdast';
import { expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { MarkdownView } from './MarkdownView';

// The real component loads a file only when it is scrolled into view, which does not happen here.
vi.mock('./StoredFile', () => ({
  // The default applies only to an undefined `alt`, while `filter(Boolean)` drops an empty one:
  // `[7]` means an empty `alt`, `[8,its own title]` a missing one.
  StoredFile: ({ src, alt = 'its own title' }: { src: string; alt?: string }) =>
    `[${[src, alt].filter(Boolean)}]`,
}));

// A mark followed by a space splits its paragraph in two, but one directly followed by a full stop
// stays text. Malformed ids, lower-case names and code spans stay text as well.
test.each([
  ['!IMG{a.png}{7}\n\nWords', '[7]\n<p>Words</p>'],
  ['!IMG{a.png}{7}\nWords', '[7]\n<p>\nWords</p>'],
  ['!IMG{a.png}{7}!AUD{b.mp3}{8}\n!IMG{c.png}{9}', '[7]\n[8,its own title]\n[9]'],
  ['!PDF{a}b [1].pdf}{ <x-1> "A "good" leaflet\' }', '[x-1,its own title]'],
  ['See !VID{a_b_c.mp4}{7} first.', '<p>See </p>\n[7,its own title]\n<p> first.</p>'],
  ['- !PDF{a.pdf}{7}\n- Two', '<ul>\n<li>\n[7,its own title]\n</li>\n<li>Two</li>\n</ul>'],
  ['See !IMG{a.png}{7}.', '<p>See !IMG{a.png}{7}.</p>'],
  ['!IMG{a.png}{7 x}', '<p>!IMG{a.png}{7 x}</p>'],
  ['!PDF{a.pdf}{}', '<p>!PDF{a.pdf}{}</p>'],
  ['!IMG{a.png', '<p>!IMG{a.png</p>'],
  ['!img{a.png}{7}', '<p>!img{a.png}{7}</p>'],
  ['![a](/b.png)', '<p>!<a href="/b.png">a</a></p>'],
  ['`!PDF{a}{7}`', '<p><code>!PDF{a}{7}</code></p>'],
  ['un__der__line, b___ot___h', '<p>un<u>der</u>line, b<em><u>ot</u></em>h</p>'],
  ['a\\_\\_b\\_\\_c', '<p>a__b__c</p>'],
  ['# Title', '<p># Title</p>'],
  ['__a__ ___b___ **c**', '<p><u>a</u> <em><u>b</u></em> <strong>c</strong></p>'],
])('MarkdownView renders %j as %j', async (text, expected) => {
  const { container } = renderInKit(<MarkdownView value={text} />);
  await waitFor(() => {
    const markup = container.firstElementChild?.innerHTML;
    // React Router adds this attribute to its links. It is cut out so that the expected strings
    // hold only what the rules produce.
    expect(markup?.replaceAll(' data-discover="true"', '')).toBe(expected);
  });
});

test('MarkdownView runs extra rules after the media rules, with data of each file', async () => {
  let media: unknown;
  // The outer function is the plugin, the inner one its tree transformer. A node that is no image
  // yields `false`, which would fail the comparison below.
  const readMedia = () => (tree: Root) => {
    media = tree.children.map((node) => node.type === 'image' && node.data?.media);
  };
  // The spaces and angle brackets around the id and the unequal quotes around the title must not
  // end up in the data.
  const text = `!IMG{a [1].png}{7}\n\n!PDF{b.pdf}{ <x-1> "A leaflet' }`;
  renderInKit(<MarkdownView value={text} rules={readMedia} />);
  await waitFor(() =>
    expect(media).toEqual([
      { type: 'image', filename: 'a [1].png', id: '7' },
      { type: 'pdf', filename: 'b.pdf', id: 'x-1', title: 'A leaflet' },
    ]),
  );
});

test('MarkdownView applies custom default rules instead of the media rules', async () => {
  // A plugin that does nothing leaves standard Markdown, so `# Title` becomes a heading here but
  // stays a paragraph under the default rules.
  const { findByRole } = renderInKit(
    <MarkdownView value="# Title" customDefaultRules={() => {}} styles={{ container: 'page' }} />,
  );
  expect((await findByRole('heading')).parentElement?.classList).toContain('page');
});
