import { isEmptyAnswer } from '../model';

/** Returns a copy without empty fields, which a response must not contain. */
export function filledFields<Fields extends object>(
  fields: Fields,
): { [Field in keyof Fields]?: NonNullable<Fields[Field]> } {
  const filled = Object.entries(fields).filter(([, value]) => !isEmptyAnswer(value));
  return Object.fromEntries(filled) as ReturnType<typeof filledFields<Fields>>;
}
