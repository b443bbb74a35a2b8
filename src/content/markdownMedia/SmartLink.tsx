import type { ComponentProps } from 'react';
import { PlainExternalLink, TextLink } from '@/ui';

type Props =
  | (ComponentProps<typeof PlainExternalLink> & { href: string })
  | (ComponentProps<typeof TextLink> & { href?: undefined });

/** Leads to an address with `href`, and with `to` to a screen of the app. */
export const SmartLink = (props: Props) =>
  props.href === undefined ? <TextLink {...props} /> : <PlainExternalLink {...props} />;
