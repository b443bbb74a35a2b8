import { styled } from '@mui/material/styles';
import { Fragment, type MouseEventHandler } from 'react';
import { runtimeConfig } from '@/core/settings';
import { largeTextOnPhone } from '../theme/largeTextOnPhone';

type Props = { text?: string; onClick?: MouseEventHandler<HTMLAnchorElement> };

const Break = styled('wbr')({ display: 'none', [largeTextOnPhone]: { display: 'inline' } });

/** An address. Where it can be longer than a line, it breaks before "@" or a dot. */
const Address = ({ text = '' }: { text?: string }) =>
  text.split(/(?=[@.])/).map((part, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: parts can be the same.
    <Fragment key={place}>
      {place > 0 && <Break />}
      {part}
    </Fragment>
  ));

/** A mail link whose `text` is both the label and the recipient's address. */
export function SupportMailLink({
  text = runtimeConfig.settings.SUPPORT_EMAIL_ADDRESS,
  onClick,
}: Props) {
  return (
    <a href={`mailto:${text}`} onClick={onClick}>
      <Address text={text} />
    </a>
  );
}

export function InfoMailLink({ text, onClick }: Props) {
  const { INFO_EMAIL_ADDRESS } = runtimeConfig.settings;
  return (
    <a href={`mailto:${INFO_EMAIL_ADDRESS}`} onClick={onClick}>
      {text ?? <Address text={INFO_EMAIL_ADDRESS} />}
    </a>
  );
}
