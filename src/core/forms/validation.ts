/** True means valid; the value comes as it lies in the form. */
export type Validator = (value: unknown) => unknown;
export type Validators = Readonly<Record<string, Validator>>;

export function failingKeys(validators: Validators, value: unknown): string[] {
  return Object.keys(validators).filter((key) => !validators[key]?.(value));
}
