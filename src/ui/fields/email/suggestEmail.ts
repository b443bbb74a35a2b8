// Of equally similar domains the first one is suggested. Some domains are listed only so that they
// are not "corrected" themselves.
const domains = [
  'gmail.com',
  'hotmail.com',
  'outlook.com',
  'yahoo.com',
  'icloud.com',
  'live.com',
  'aol.com',
  'msn.com',
  'protonmail.com',
  'proton.me',
  'googlemail.com',
  'hotmail.fr',
  'outlook.fr',
  'yahoo.fr',
  'live.fr',
  'me.com',
  'mac.com',
  'mail.com',
  'email.com',
  'ymail.com',
  'gmx.com',
];

const mistypedCom = /\.(con|cmo|ocm|vom|xom|comm|coom)$/;

/**
 * Whether `edits` insertions, deletions, replacements or swaps are enough to turn one string into
 * the other.
 */
function isWithin(one: string, other: string, edits: number): boolean {
  if (one === other) return true;
  if (one[0] === other[0]) return isWithin(one.slice(1), other.slice(1), edits);
  if (edits === 0) return false;
  const isSwapped = one[0] === other[1] && one[1] === other[0];
  const skips = [[1, 0], [0, 1], [1, 1], ...(isSwapped ? [[2, 2]] : [])];
  return skips.some(([a, b]) => isWithin(one.slice(a), other.slice(b), edits - 1));
}

/** The address with a likely typing error in its domain corrected, or "" when there is none. */
export function suggestEmail(address: string): string {
  const [, name, typed] = address.trim().match(/^(.+)@([^@]+)$/) ?? [];
  const domain = typed?.toLowerCase();
  if (!domain || domains.includes(domain)) return '';

  const nearest = (edits: number) => domains.find((known) => isWithin(domain, known, edits));
  // With two edits many short domains would match, and "hotmail.ca" would become "hotmail.com".
  const allowsTwoEdits = domain.length > 9 && !/\.(?!co$)[a-z]{2}$/.test(domain);
  const corrected =
    nearest(1) ?? (allowsTwoEdits ? nearest(2) : undefined) ?? domain.replace(mistypedCom, '.com');
  return corrected === domain ? '' : `${name}@${corrected}`;
}
