import type { LabelledInputProps } from '@/inputs';

/** Props that a profile field passes on to its input, where they override the field's defaults. */
export type FieldProps = Partial<LabelledInputProps>;
