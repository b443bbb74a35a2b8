/*
 * Serves the website and the local pages for government addresses as HTML. The routes are built
 * from two tables of pages when the module loads, and each answer is rendered from its page's
 * language versions.
 */
import { governmentPages } from '../data/governmentPages';
import { type WebsitePage, websitePages } from '../data/websitePages';
import { escapeHtml, html } from '../reply';
import type { Route } from '../route';
import { localPathOf } from '../withLocalLinks';

const navigation = `<nav><a href="/website">Solvane Health</a> · <a href="/website/support">Support</a></nav>`;

/**
 * Each section names its own language, because the document as a whole can name only that of the
 * first version.
 */
const renderSection = ({ locale, title, paragraphs }: WebsitePage) => `<section lang="${locale}">
  <h1>${escapeHtml(title)}</h1>
  ${paragraphs.map((paragraph) => `<p>${escapeHtml(paragraph)}</p>`).join('\n  ')}
</section>`;

/** Renders one HTML page that shows the same text in one or more languages. */
function render(versions: WebsitePage[], hasNavigation: boolean): string {
  return `<!doctype html>
<html lang="${versions[0]?.locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(versions.map(({ title }) => title).join(' / '))}</title>
<style>
  html { background: #fff; color: #333; font: 1rem/1.6 system-ui, sans-serif }
  body { max-width: 40rem; margin: auto; padding: 1rem 1.5rem }
  h1 { font-size: 1.6rem; line-height: 1.25 }
</style>
${hasNavigation ? navigation : ''}
<main>${versions.map(renderSection).join('\n')}</main>
</html>`;
}

/**
 * Government pages are registered with `localPathOf`, which `withLocalLinks` also uses. If the two
 * differed, rewritten links would miss these routes.
 */
export default [
  ...Object.entries(websitePages).map(
    ([path, page]): Route => ({
      method: 'GET',
      path: path ? `/website/${path}` : '/website',
      // Only the presence of the parameter counts, so `?no-nav=false` hides the navigation too.
      answer: ({ query }) => html(render([page], !query.has('no-nav'))),
    }),
  ),
  ...Object.entries(governmentPages).map(
    ([url, versions]): Route => ({
      method: 'GET',
      path: localPathOf(url),
      answer: () => html(render(versions, false)),
    }),
  ),
];
