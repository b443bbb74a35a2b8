import { governmentPages } from './data/governmentPages';

/** Where this back end serves a page of the government's websites. */
export const localPathOf = (url: string) => `/website/${url.replace('https://', '')}`;

/** The government's hosts don't exist, so links to them are served as links to the local pages. */
export function withLocalLinks<Content>(content: Content, origin: string): Content {
  const json = Object.keys(governmentPages).reduce(
    (text, url) => text.replaceAll(url, origin + localPathOf(url)),
    JSON.stringify(content),
  );
  return JSON.parse(json);
}
