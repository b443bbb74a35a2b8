/*
 * Accepts a non-null object that has both an `id` and a `defaultMessage` key. React elements are
 * ruled out, even with those keys.
 */
import { isValidElement } from 'react';
import type { MessageDescriptor } from 'react-intl';

export function isMessageDescriptor(value: unknown): value is MessageDescriptor {
  return (
    typeof value === 'object' &&
    value !== null &&
    'id' in value &&
    'defaultMessage' in value &&
    !isValidElement(value)
  );
}
