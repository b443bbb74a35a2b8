import type { Theme, ThemeOptions } from '@mui/material/styles';
import { safeMerge } from '@/core/safety';
import { withoutNulls } from '@/fhir';
import { createKitTheme } from '@/ui';
import { appLogger } from '@/vocabulary';
import { harmlessOptions } from './harmlessOptions';

type Fields = Record<string, unknown>;

/**
 * Matches the colour notations from which MUI can derive shades. MUI throws on other notations,
 * such as "maroon".
 */
const readableColour =
  /^(#([\dA-Fa-f]{3,4}|[\dA-Fa-f]{6}|[\dA-Fa-f]{8})|(rgb|hsl)a?\([\d\s.,%]+\))$/;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const entriesOf = (value: unknown) => (isObject(value) ? Object.entries(value) : []);

/**
 * Returns the edition's theme, overridden by the untrusted options of an organisation. Ignores
 * options that are null, because MUI components throw when they render with such a theme.
 */
export function buildTheme(edition: ThemeOptions, overrides?: object): Theme {
  const editionTheme = createKitTheme(edition);
  if (!overrides) return editionTheme;
  try {
    const { palette, components, ...others } = harmlessOptions(withoutNulls(overrides)) as Fields;
    return createKitTheme(
      safeMerge(edition, others, {
        palette: readablePalette(palette, editionTheme.palette),
        components: stylesOnly(components),
      }),
    );
  } catch (error) {
    appLogger.error(error, 'The organisation’s theme could not be built');
    return editionTheme;
  }
}

function readablePalette(palette: unknown, known: unknown): Fields {
  const readable: Fields = {};
  for (const [key, value] of entriesOf(palette)) {
    const replaced = isObject(known) ? known[key] : undefined;
    if (!canReplace(replaced, value)) {
      appLogger.warn(`Left an unreadable colour out of the organisation’s theme: ${key}`);
    } else {
      readable[key] = isObject(value) ? readablePalette(value, replaced) : value;
    }
  }
  return readable;
}

function canReplace(replaced: unknown, value: unknown): boolean {
  if (replaced !== undefined && typeof replaced !== typeof value) return false;
  // A palette also holds strings that are no colours: its mode, the focus ring's shadow.
  const isColour = replaced === undefined || readableColour.test(String(replaced));
  return typeof value !== 'string' || !isColour || readableColour.test(value);
}

/**
 * Keeps only the styles of each component, because default props could set raw HTML. Removing
 * `defaultProps` is not enough: MUI reads an entry without styles as default props. Leaves out the
 * baseline, which would style every element of the page.
 */
function stylesOnly(components: unknown): Fields {
  const own = entriesOf(components).filter(([name]) => name !== 'MuiCssBaseline');
  return Object.fromEntries(
    own.map(([name, entry]) => {
      const { styleOverrides, variants } = isObject(entry) ? entry : ({} as Fields);
      return [name, { styleOverrides, variants }];
    }),
  );
}
