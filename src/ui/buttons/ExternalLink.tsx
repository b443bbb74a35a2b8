/*
 * Renders an anchor for an address that `safeLinkTarget` has classified. Only an address of the
 * kind "web" opens in a new tab, shows the icon and sends its clicks through `nativeBridge`. Other
 * kinds get a plain anchor with the caller's own `onClick`.
 */
import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef, ElementType, MouseEvent } from 'react';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { linkMessages } from '../messages/linkMessages';
import { isTrustedHost } from './isTrustedHost';
import { safeLinkTarget } from './safeLinkTarget';
import { textLinkLook } from './textLinkLook';

const NewTabMark = styled('span')(({ theme }) => ({ marginInlineStart: theme.spacing(0.5) }));

type ExternalLinkProps = Omit<ComponentPropsWithRef<'a'>, 'onClick'> & {
  onClick?: (event: MouseEvent<HTMLAnchorElement>) => void;
  /** Component to render instead of `<a>`. It receives the anchor's props. */
  Component?: ElementType;
  /**
   * Also removes the spoken hint about the new tab, which is the label of the icon.
   */
  noIcon?: boolean;
  /**
   * Leaves out `rel` for this link, as happens for hosts in `TRUSTED_HOSTS`.
   */
  trusted?: boolean;
};

/** A link to an address that may lie outside the app. */
export function ExternalLink(props: ExternalLinkProps) {
  const { href: address, Component = 'a', noIcon, trusted, onClick, children, ...anchor } = props;
  const { formatMessage } = useIntl();

  // An address without a usable target leaves `kind` undefined and `href` empty. The anchor then
  // has no `href` attribute, and its children remain as text.
  const { kind, href = '' } = safeLinkTarget(address) ?? {};
  const isExternal = kind === 'web';
  // Hands the caller's `onClick` to the bridge instead of calling it here.
  const openOutside = (event: MouseEvent<HTMLAnchorElement>) =>
    nativeBridge.openExternalLink(event, href, onClick);

  return (
    <Component
      {...anchor}
      href={href || undefined}
      target={isExternal ? '_blank' : undefined}
      rel={trusted || isTrustedHost(href) ? undefined : 'noreferrer noopener'}
      onClick={isExternal ? openOutside : onClick}
    >
      {children}
      {isExternal && !noIcon && (
        <NewTabMark role="img" aria-label={formatMessage(linkMessages.opensInNewTab)}>
          <InheritColourIcon icon={glyphs.externalLink} size="xs" />
        </NewTabMark>
      )}
    </Component>
  );
}

/**
 * Replaces `a` through `Component`, so the plain variant shares all link logic above and differs
 * in its look and its missing icon.
 */
const PlainAnchor = styled('a')(textLinkLook);

/** An external link without an icon, styled like the surrounding text. */
export const PlainExternalLink = (props: ExternalLinkProps) => (
  <ExternalLink noIcon {...props} Component={PlainAnchor} />
);
