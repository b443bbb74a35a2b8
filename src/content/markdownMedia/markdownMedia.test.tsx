import { waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { MarkdownView } from './MarkdownView';

// Files load only where a page is really on a screen.
vi.mock('./StoredFile', () => ({
  StoredFile: ({ src, alt = 'its own title' }: { src: string; alt?: string }) =>
    `[${[src, alt].filter(Boolean)}]`,
}));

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
  ['# Title', '<p># Title</p>'],
  ['__a__ ___b___ **c**', '<p><u>a</u> <em><u>b</u></em> <strong>c</strong></p>'],
])('%j', async (text, expected) => {
  const { container } = renderInKit(<MarkdownView value={text} />);
  await waitFor(() => {
    const markup = container.firstElementChild?.innerHTML;
    expect(markup?.replaceAll(' data-discover="true"', '')).toBe(expected);
  });
});
