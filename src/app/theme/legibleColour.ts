import { darken, decomposeColor, getContrastRatio } from '@mui/material/styles';

/** Minimum contrast between a text and its background, as required by WCAG 2. */
const leastContrast = 4.5;
const white = '#fff';

const isLegible = (one: string, other: string) => getContrastRatio(one, other) >= leastContrast;

const isTranslucent = (colour: string) => Number(decomposeColor(colour).values[3] ?? 1) < 1;

/**
 * Returns the colour, darkened if necessary, so that texts stay legible where it replaces one of
 * the edition's colours. Returns undefined if it cannot replace that colour. The screens have a
 * white background, whatever an organisation's theme says.
 */
export function legibleColour(
  colour: string,
  { replaced, textColour }: { replaced: string; textColour: string },
): string | undefined {
  if (isTranslucent(replaced)) return colour;
  if (isTranslucent(colour)) return undefined;
  // The colour of texts, or the background of white ones.
  if (isLegible(replaced, white)) {
    if (isLegible(colour, white)) return colour;
    // Texts of the main colour also have a grey background, for which a darkened shade may be too
    // light.
    if (replaced === textColour) return undefined;
    const shades = Array.from({ length: 50 }, (_, step) => darken(colour, step / 50));
    return shades.find((shade) => isLegible(shade, white));
  }
  const isTextBackground = isLegible(replaced, textColour);
  return isTextBackground && !isLegible(colour, textColour) ? undefined : colour;
}
