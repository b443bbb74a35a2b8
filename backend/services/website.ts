import { type WebsitePage, websitePages } from '../data/websitePages';
import { escapeHtml, html } from '../reply';
import type { Route } from '../route';

const navigation = `<nav><a href="/website">Solvane Health</a> · <a href="/website/support">Support</a></nav>`;

function render({ locale, title, paragraphs }: WebsitePage, hasNavigation: boolean): string {
  return `<!doctype html>
<html lang="${locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  html { background: #fff; color: #333; font: 1rem/1.6 system-ui, sans-serif }
  body { max-width: 40rem; margin: auto; padding: 1rem 1.5rem }
  h1 { font-size: 1.6rem; line-height: 1.25 }
</style>
${hasNavigation ? navigation : ''}
<main>
  <h1>${escapeHtml(title)}</h1>
  ${paragraphs.map((paragraph) => `<p>${escapeHtml(paragraph)}</p>`).join('\n  ')}
</main>
</html>`;
}

export default Object.entries(websitePages).map(
  ([path, page]): Route => ({
    method: 'GET',
    path: path ? `/website/${path}` : '/website',
    answer: ({ query }) => html(render(page, !query.has('no-nav'))),
  }),
);
