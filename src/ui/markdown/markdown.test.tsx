/*
 * Renders markdown through the real components and compares the resulting DOM, and calls
 * `needsParser` and `removeMarkdown` directly with a shared list of texts. The rendering tests go
 * through `renderText`, which returns the container once a bold word has appeared. Their sources
 * therefore need bold text, mostly a leading `**Start**`. Mocks stand in only for the link
 * callback, `console.warn` and the `scrollWidth` of elements.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { LabelledField } from '../fields/LabelledField';
import { ContentParser } from './ContentParser';
import { MarkdownRenderer } from './MarkdownRenderer';
import { needsParser } from './needsParser';
import { removeMarkdown } from './removeMarkdown';

/** Renders markdown that begins with a word in bold, and waits until the parser has rendered it. */
async function renderText(element: ReactNode) {
  const { container } = renderInKit(element);
  // The `strong` element is the sign that parsing is done. A source without bold text would make
  // this wait fail, even if it rendered correctly.
  await waitFor(() => expect(container.querySelector('strong')).toBeTruthy());
  return container;
}

test('MarkdownRenderer removes scripts, event handlers and unsafe URLs from markdown and HTML', async () => {
  // Link b spells the "s" of "javascript" as a character reference, so a check of the raw source
  // would miss the scheme. Image e is the one markdown image with an accepted address.
  const source = `**Start** [a](javascript:alert(1)) [b](java&#115;cript:alert(1)) [c](data:text/html,x)
![d](javascript:alert(1)) ![e](data:image/png;base64,AAAA)

<script>alert(1)</script><iframe src="https://evil.example"></iframe><form action="/x"><button>f</button></form>
<a href="vbscript:x" onclick="alert(1)" style="position:fixed">g</a> <img src="x" onerror="alert(1)"> <u>h</u>`;

  const drawn = await renderText(<MarkdownRenderer source={source} escapeHtml={false} />);
  // A refused address must leave no `a` element at all, not just one without `href`.
  expect(
    drawn.querySelectorAll('script, iframe, form, button, a, [style], [onclick]'),
  ).toHaveLength(0);
  // The list must match in length too: image d leaves no `img`, e keeps its data URL, and the HTML
  // image stays without its handler.
  expect([...drawn.querySelectorAll('img')].map((image) => image.outerHTML)).toEqual([
    expect.stringContaining('src="data:image/png;base64,AAAA"'),
    expect.not.stringContaining('onerror'),
  ]);
  expect(drawn.querySelector('u')?.textContent).toBe('h');

  // Without `escapeHtml={false}`, tags are shown as the characters that were typed.
  const escaped = await renderText(<MarkdownRenderer source="**Start** <u>typed</u>" />);
  expect(escaped.textContent).toBe('Start <u>typed</u>');
});

test('MarkdownRenderer links to help texts, library pages, screens, phone numbers and other sites', async () => {
  const openModalHelpText = vi.fn();
  await renderText(
    <MarkdownRenderer
      source="**Start** [help](modal/help) [page](https://api.example/Composition/7?x=1) [screen](/updates) [call](tel:811) [site](https://a.example 'Ours')"
      openLinksInNewTab
      openModalHelpText={openModalHelpText}
    />,
  );
  // The help link is drawn as a button, so it is missing from the list of links below. The
  // callback gets the whole address, not just "help".
  fireEvent.click(screen.getByRole('button', { name: 'help' }));
  expect(openModalHelpText).toHaveBeenCalledWith('modal/help');

  const links = screen.getAllByRole('link');
  // `getCompositionId` returns everything after "Composition/", here "7?x=1", so the query
  // survives in the route. Although `openLinksInNewTab` is set, only the link to another site gets
  // a target.
  expect(links.map((link) => [link.getAttribute('href'), link.getAttribute('target')])).toEqual([
    ['/r/composition/7?x=1', null],
    ['/updates', null],
    ['tel:811', null],
    ['https://a.example', '_blank'],
  ]);
  expect(links.at(-1)?.title).toBe('Ours');
});

test('MarkdownRenderer keeps the links and bold words of a paragraph that begins with an icon', async () => {
  // JSX decodes `&#10;&#10;` to a blank line, which makes two paragraphs. The name
  // "solid-phoneVolume" is not in `paragraphIcons`, hence a single `svg`.
  const text = await renderText(
    <MarkdownRenderer source=":regular-phoneVolume: **Call** [811](tel:811)&#10;&#10;:solid-phoneVolume: no such icon" />,
  );
  expect(text.querySelectorAll('svg')).toHaveLength(1);
  expect(screen.getByRole('link', { name: '811' })).toBeTruthy();
});

// Each expected string is a cell, with its column name before the colon. In the case with spans,
// "Cases" covers columns 1 and 2 and "North" fills column 0 of two rows, so the 3 lands in column
// 1 and becomes "Cases, new: 3". The 5 covers both columns and gets all three names. A later row
// of headers ends the naming if rows of values follow it, but a last row such as "Total" is still
// named.
test.each([
  {
    name: 'a markdown table',
    source: '| Region | Deaths |\n|---|--:|\n| **North** | 12 |\n| | 3 |',
    rows: [
      ['Region: North', 'Deaths: 12'],
      ['', 'Deaths: 3'],
    ],
  },
  {
    name: 'an HTML table with a title and without a thead',
    source: `<table><tr><th colspan="2">Week 2</th></tr><tr><th>Region</th><th>New<br>cases</th></tr>
<tr><td colspan="2">West</td></tr><tr><th>North</th><td>12</td></tr></table>`,
    rows: [['Week 2'], ['West'], ['Region: North', 'New cases: 12']],
  },
  {
    name: 'cells that span rows and columns',
    source: `<table><thead><tr><td rowspan="2">Region</td><td colspan="2">Cases</td></tr><tr><td>new</td><td>all</td></tr></thead>
<tr><td rowspan="2">North</td><td>1</td><td>2</td></tr><tr><td>3</td><td>4</td></tr><tr><td>South</td><td colspan="2">5</td></tr></table>`,
    rows: [
      ['Region: North', 'Cases, new: 1', 'Cases, all: 2'],
      ['Cases, new: 3', 'Cases, all: 4'],
      ['Region: South', 'Cases, new, all: 5'],
    ],
  },
  {
    name: 'spans with invalid numbers, read as browsers read them',
    source: `<table><tr><td></td><th colspan="2;">Cases</th><th>Deaths</th></tr>
<tr><th rowspan="1px">North</th><td>1</td><td>2</td><td>3</td></tr><tr><th>South</th><td>4</td><td>5</td><td>6</td></tr></table>`,
    rows: [
      ['North', 'Cases: 1', 'Cases: 2', 'Deaths: 3'],
      ['South', 'Cases: 4', 'Cases: 5', 'Deaths: 6'],
    ],
  },
  {
    name: 'a second row of headers, below which no column is named',
    source: `<table><tr><th>Region</th><th>Cases</th></tr><tr><th>West</th><th></th></tr><tr><td>North</td><td>1</td></tr>
<tr><th>Region</th><th>Deaths</th></tr><tr><td>North</td><td>2</td></tr></table>`,
    rows: [
      ['West', ''],
      ['Region: North', 'Cases: 1'],
      ['Region', 'Deaths'],
      ['North', '2'],
    ],
  },
  {
    name: 'totals and pictures',
    source: `<table><tr><td></td><th>Cases</th></tr><tr><th>North</th><td><img src="/tick.svg" alt=""></td></tr><tr><th>Total</th><th>1</th></tr></table>`,
    rows: [
      ['North', 'Cases: '],
      ['Total', 'Cases: 1'],
    ],
  },
  {
    name: 'a header with a link, which stays visible',
    source: '| Region | [Deaths](https://a.example) |\n|---|---|\n| North | 1 |',
    rows: [
      ['Region', 'Deaths'],
      ['Region: North', 'Deaths: 1'],
    ],
  },
  {
    name: 'a table that has nothing but headers',
    source: '| Region | Deaths |\n|---|---|',
    rows: [['Region', 'Deaths']],
  },
])('MarkdownRenderer names the columns in a table that is too wide: $name', async (table) => {
  // Without a layout, no table would be too wide.
  vi.spyOn(HTMLElement.prototype, 'scrollWidth', 'get').mockReturnValue(1);
  // HTML has to be parsed here, since most of the tables are written as HTML.
  const text = await renderText(
    <MarkdownRenderer source={`**Start**\n\n${table.source}`} escapeHtml={false} />,
  );
  // Header rows marked with `data-names-columns` are left out, because the cells repeat their
  // text. A header row with a link is not marked and so remains in the result. The column name is
  // the first child node of a cell and the value follows it, so joining them gives "Region:
  // North". An empty cell gets no name and gives "".
  const rows = [...text.querySelectorAll('tr:not([data-names-columns])')].map((row) =>
    [...row.children].map((cell) =>
      [...cell.childNodes].map(({ textContent }) => textContent).join(': '),
    ),
  );
  expect(rows).toEqual(table.rows);
});

test('ContentParser renders only supported elements and warns about the others', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // Starting at level 2, "# First" becomes 1 + 2 - 1 = 2, while "#### Fourth" would become 5 and
  // is limited to 3.
  const label = await renderText(
    <ContentParser
      startingHeadingLevel={2}
      content={
        '**Start**\n\n# First\n\n#### Fourth\n\n---\n\n- one\n  - nested\n\n  more\n\n```\ncode\n```'
      }
    />,
  );
  expect(screen.getByRole('heading', { name: 'First', level: 2 })).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Fourth', level: 3 })).toBeTruthy();
  // "more" follows the nested list in the source, but precedes it here because `kitElementsOnly`
  // moves nested lists to the end of their item.
  expect(label.querySelector('li')?.textContent?.replaceAll(/\s+/g, ' ').trim()).toBe(
    'one more nested',
  );
  // The quoted part of each warning is the text of the refused element, in source order: the rule
  // has none, and the code block has "code".
  expect(warn.mock.calls.map(([text]) => /"(.*)"/.exec(text)?.[1])).toEqual(['', 'code']);
});

test.each([
  [
    'Wash your hands, e.g. before 3 meals (at least).',
    false,
    'Wash your hands, e.g. before 3 meals (at least).',
  ],
  ['Two paragraphs\n\nare plain', false, 'Two paragraphs\n\nare plain'],
  ['**Wash** your _hands_', true, 'Wash your hands'],
  ['Read [the news](https://a.example)', true, 'Read the news'],
  ['Write to a_b_c@d.example', true, 'Write to a_b_c@d.example'],
  ['1. First', true, '1. First'],
  ['- Rest\n- Drink', true, '- Rest\n- Drink'],
  [':solid-userMd: Ask', true, 'Ask'],
  ['See !VID{a_b_c.mp4}{7}first', true, 'See first'],
  ['# Title', true, 'Title'],
  ['Q&amp;A, sant&#233; &lt;b&gt; \\&amp;', true, 'Q&A, santé <b> &amp;'],
  ['[Masks](https://a.example/mask_(cloth)) help (a lot)', true, 'Masks help (a lot)'],
  ['un__der__line', true, 'underline'],
])('needsParser(%j) is %s, and removeMarkdown returns %j', (source, needs, words) => {
  // The two results are independent: "1. First" needs the parser, yet `removeMarkdown` leaves list
  // markers alone. Entities are decoded last, so `&lt;b&gt;` ends as "<b>" and is not removed as a
  // tag.
  expect(needsParser(source)).toBe(needs);
  expect(removeMarkdown(source)).toBe(words);
});

test.each(['  \n', '<br>'])('ContentParser turns line break %j into a space', async (lineBreak) => {
  // Both kinds of line break count as unsupported, so the warnings they cause are kept out of the
  // test output.
  vi.spyOn(console, 'warn').mockReturnValue();
  const label = await renderText(<ContentParser content={`**fever**${lineBreak}or chills`} />);
  expect(label.textContent).toBe('fever or chills');
});

test('LabelledField does not hide a link in its label from screen readers', async () => {
  await renderText(<LabelledField label="**A** [fever](/resources)?">{() => null}</LabelledField>);
  // `getByRole` skips elements that are hidden from the accessibility tree, so a label under
  // `aria-hidden` would fail here.
  expect(screen.getByRole('link', { name: 'fever' })).toBeTruthy();
});
