import { isDeepEqual } from '@/fhir';
import { appLogger, isJsonObject } from '@/vocabulary';

/** No selector and no at-rule has such a name. */
const harmlessName = /^[A-Za-z\d-]+$/;

/** Matches words, lengths, quoted names and colours. No other function, such as `url()`, fits. */
const harmlessText = /^(?:[\w\s#%,.!+-]|"[\w -]*"|'[\w -]*'|\b(?:rgb|hsl)a?\([\d\s.,%]+\))*$/;

/**
 * Returns only those of an organisation's theme options that can neither load anything nor begin a
 * CSS rule of their own. A rule such as `input[value$=a]` with a background picture would send what
 * the user types to another host.
 */
export function harmlessOptions(options: unknown): unknown {
  if (Array.isArray(options)) {
    const entries = options.map(harmlessOptions);
    // An incomplete list could mean something else: a style for fewer conditions, a shifted shadow.
    return isDeepEqual(entries, options) ? entries : undefined;
  }
  if (isJsonObject(options)) {
    const harmless: Record<string, unknown> = {};
    for (const [name, option] of Object.entries(options)) {
      const kept = harmlessName.test(name) ? harmlessOptions(option) : undefined;
      if (kept === undefined) appLogger.warn(`Left out of the organisation’s theme: ${name}`);
      else harmless[name] = kept;
    }
    return harmless;
  }
  const isHarmless =
    typeof options === 'number' ||
    typeof options === 'boolean' ||
    (typeof options === 'string' && harmlessText.test(options));
  return isHarmless ? options : undefined;
}
