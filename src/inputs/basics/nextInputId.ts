let last = 0;

/** For entries made in a form; those read from a response begin with "a". */
export function nextInputId(): string {
  last += 1;
  return `x${last}`;
}
