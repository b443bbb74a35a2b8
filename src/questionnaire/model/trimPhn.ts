/** A health-card number without what people type between its digits. */
export function trimPhn<Typed>(number: Typed): Typed | string {
  return number ? String(number).replace(/[\s_-]/g, '') : number;
}
