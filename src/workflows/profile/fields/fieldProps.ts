import type { LabelledInputProps } from '@/inputs';

/** A field hands whatever it does not use on to its input, where it replaces the field's default. */
export type FieldProps = Partial<LabelledInputProps>;
