/*
 * Builds the HTML of the identity service's pages from small string helpers.
 */
import { escapeHtml, html, type Reply } from '../reply';

/** A plain page of the identity service. `body` is markup. */
export function page(title: string, body: string, status = 200): Reply {
  return html(
    `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  body { max-width: 36rem; margin: 2rem auto; padding: 0 1rem; font: 1rem/1.5 system-ui, sans-serif }
  li, input { margin-block: 0.5rem }
  input, button { display: block; padding: 0.5rem; font: inherit }
</style>
<main><h1>${escapeHtml(title)}</h1>${body}</main>
</html>`,
    status,
  );
}

/**
 * Escapes both arguments, so pass them as they are; escaping them beforehand would do it twice.
 */
export function link(url: string, text: string): string {
  return `<a href="${escapeHtml(url)}">${escapeHtml(text)}</a>`;
}

/**
 * Items are inserted as markup, such as the result of `link`, so plain text must be escaped first.
 */
export function list(items: string[]): string {
  return `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;
}
