// Among equally near domains the earlier wins. Some are listed only so as not to be "corrected".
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

/** Whether so many insertions, deletions, replacements or swaps turn one string into the other. */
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
  // Two edits turn many a short domain into another, and "hotmail.ca" into "hotmail.com".
  const allowsTwoEdits = domain.length > 9 && !/\.(?!co$)[a-z]{2}$/.test(domain);
  const corrected =
    nearest(1) ?? (allowsTwoEdits ? nearest(2) : undefined) ?? domain.replace(mistypedCom, '.com');
  return corrected === domain ? '' : `${name}@${corrected}`;
}
