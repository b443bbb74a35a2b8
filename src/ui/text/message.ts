import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { isMessageDescriptor } from '@/core/query';

type MessageValue = ReactNode | Date | ((parts: ReactNode[]) => ReactNode);

/** A text of the catalogues, with what fills its placeholders. */
export type Message = MessageDescriptor & { values?: Record<string, MessageValue> };

/** What a text of the kit may be: a message, or anything that can be shown as it is. */
export type TextOrMessage = Message | ReactNode;

export const isIntlMessage = (value: unknown): value is Message => isMessageDescriptor(value);
