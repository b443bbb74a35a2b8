import type { ReactNode } from 'react';
import { createIntl, type IntlShape, type MessageDescriptor, useIntl } from 'react-intl';

let current: IntlShape = createIntl({ locale: 'en' });

/** The formatter of the shown language, for texts made outside components. */
export const intlSingleton = {
  formatMessage: (message: MessageDescriptor, values?: Record<string, string | number>): string =>
    current.formatMessage(message, values),
};

/** Set while rendering: what lies below may already format with it. */
export function IntlSingletonSource({ children }: { children: ReactNode }) {
  current = useIntl();
  return children;
}
