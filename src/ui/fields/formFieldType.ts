/**
 * `as const` keeps each value a literal type instead of string.
 */
export const FormFieldType = {
  select: 'select',
  searchSelect: 'search-select',
  slider: 'slider',
  radio: 'radio',
  text: 'text',
  email: 'email',
  phone: 'phone',
} as const;
