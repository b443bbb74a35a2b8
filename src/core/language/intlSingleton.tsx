import type { ReactNode } from 'react';
import { createIntl, type IntlShape, type MessageDescriptor, useIntl } from 'react-intl';

let current: IntlShape = createIntl({ locale: 'en' });

/** Formats messages in the current locale for code outside React components. */
export const intlSingleton = {
  formatMessage: (message: MessageDescriptor, values?: Record<string, string | number>): string =>
    current.formatMessage(message, values),
};

/** Updates `intlSingleton` during render, so that `children` can already use it as they render. */
export function IntlSingletonSource({ children }: { children: ReactNode }) {
  current = useIntl();
  return children;
}
