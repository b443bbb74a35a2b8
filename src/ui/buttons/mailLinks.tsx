import type { MouseEventHandler } from 'react';
import { runtimeConfig } from '@/core/settings';

type Props = { text?: string; onClick?: MouseEventHandler<HTMLAnchorElement> };

/** A mail link whose `text` is both the label and the recipient's address. */
export function SupportMailLink({
  text = runtimeConfig.settings.SUPPORT_EMAIL_ADDRESS,
  onClick,
}: Props) {
  return (
    <a href={`mailto:${text}`} onClick={onClick}>
      {text}
    </a>
  );
}

export function InfoMailLink({ text, onClick }: Props) {
  const { INFO_EMAIL_ADDRESS } = runtimeConfig.settings;
  return (
    <a href={`mailto:${INFO_EMAIL_ADDRESS}`} onClick={onClick}>
      {text ?? INFO_EMAIL_ADDRESS}
    </a>
  );
}
