/**
 * Gives the headings and buttons one font family and the remaining text variants another, and sets
 * nothing else, neither size nor weight.
 */
type Typefaces = { headings: string; texts: string };

export function everyTextVariant({ headings, texts }: Typefaces) {
  const heading = { fontFamily: headings };
  const text = { fontFamily: texts };
  return {
    h1: heading,
    h2: heading,
    h3: heading,
    h4: heading,
    h5: heading,
    h6: heading,
    button: heading,
    subtitle1: text,
    subtitle2: text,
    body1: text,
    body2: text,
    caption: text,
    overline: text,
  };
}
