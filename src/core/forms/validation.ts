/** Returns a truthy result for a valid value, which may be an immutable collection. */
export type Validator = (value: unknown) => unknown;
export type Validators = Readonly<Record<string, Validator>>;

export function failingKeys(validators: Validators, value: unknown): string[] {
  return Object.keys(validators).filter((key) => !validators[key]?.(value));
}
