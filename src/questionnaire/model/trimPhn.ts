/** Removes spaces, hyphens and underscores from a health-card number. */
export function trimPhn<Typed>(number: Typed): Typed | string {
  return number ? String(number).replace(/[\s_-]/g, '') : number;
}
