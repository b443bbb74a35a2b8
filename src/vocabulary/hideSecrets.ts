const hidden = '[hidden]';

const patterns: readonly [RegExp, string][] = [
  // Signed tokens, wherever they stand.
  [/\beyJ[\w-]+\.[\w-]+(?:\.[\w-]*)?/g, hidden],
  [/\b(authorization|(?:set-)?cookie)(["']?\s*[:=]\s*)[^\n"']+/gi, `$1$2${hidden}`],
  [/\b(bearer|basic)\s+[\w.~+/=-]{8,}/gi, `$1 ${hidden}`],
  [/(\w*(?:token|password|secret))=[^&#\s"']+/gi, `$1=${hidden}`],
  // Invitation and short-code URLs give access to anybody who knows them.
  [/\/(token(?:\/verify)?|shortcode|registrationcode)\/[^/?#&\s"']+/gi, `/$1/${hidden}`],
  // Invitation and short-code paths in a query parameter, where their slashes are encoded.
  [/%(?:25)*2F(token|shortcode|registrationcode)%(?:25)*2F[^&#\s"']+/gi, `%2F$1%2F${hidden}`],
];

/** Removes tokens, passwords and other credentials from a text for the logs. */
export function hideSecrets(text: string): string {
  return patterns.reduce((rest, [pattern, cover]) => rest.replace(pattern, cover), text);
}
