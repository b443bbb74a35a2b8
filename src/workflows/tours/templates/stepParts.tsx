import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { type Glyph, InheritColourIcon, type Message } from '@/ui';

const b = (parts: ReactNode[]) => <strong>{parts}</strong>;

/** Shows the parts of the message that are inside the tag `b` in bold type. */
export function withBold(message: Message, values?: Message['values']): Message {
  return { ...message, values: { b, ...values } };
}

const Picture = styled('div')(({ theme }) => ({
  color: theme.palette.primary.main,
  fontSize: '4rem',
}));

export function IconPicture({ icon }: { icon: Glyph }) {
  return (
    <Picture>
      <InheritColourIcon icon={icon} />
    </Picture>
  );
}

/** A line of text that begins with an icon. */
export const IconLine = styled('p')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(1),
  '& > svg': { flexShrink: 0 },
}));
