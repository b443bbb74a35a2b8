import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { isMessageDescriptor } from '@/core/query';

type MessageValue = ReactNode | Date | ((parts: ReactNode[]) => ReactNode);

/** A message descriptor with the values of its placeholders. */
export type Message = MessageDescriptor & { values?: Record<string, MessageValue> };

/** A text prop of a component in `src/ui`: a message, or any node that React can render. */
export type TextOrMessage = Message | ReactNode;

export const isIntlMessage = (value: unknown): value is Message => isMessageDescriptor(value);
