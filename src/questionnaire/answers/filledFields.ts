import { isEmptyAnswer } from '../model';

/** A response holds no empty fields. */
export function filledFields<Fields extends object>(
  fields: Fields,
): { [Field in keyof Fields]?: NonNullable<Fields[Field]> } {
  const filled = Object.entries(fields).filter(([, value]) => !isEmptyAnswer(value));
  return Object.fromEntries(filled) as ReturnType<typeof filledFields<Fields>>;
}
