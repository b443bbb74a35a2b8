const signs = [
  /[\\`*_~#<>[\]{}&|]/, // emphasis, headings, quotes, links, HTML, entities, tables, media
  /^\s*(?:[-+=]|\d+[.)])/m, // lists, rules and underlined headings
  /^(?: {4}|\t)/m, // code
  / {2}$/m, // a line break that is kept
  /^:(?:regular|solid)-/m, // icons
];

/** Whether a text may contain markdown. Most texts don't, and render without the parser. */
export const needsParser = (source: string) => signs.some((sign) => sign.test(source));
