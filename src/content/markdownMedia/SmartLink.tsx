import type { ComponentProps } from 'react';
import { PlainExternalLink, TextLink } from '@/ui';

type Props =
  | (ComponentProps<typeof PlainExternalLink> & { href: string })
  | (ComponentProps<typeof TextLink> & { href?: undefined });

/** An external link if it has `href`, or a link to a screen of the app if it has `to`. */
export const SmartLink = (props: Props) =>
  props.href === undefined ? <TextLink {...props} /> : <PlainExternalLink {...props} />;
