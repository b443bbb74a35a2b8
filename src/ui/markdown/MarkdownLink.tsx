import { createContext, type ReactNode, use } from 'react';
import { ExternalLink } from '../buttons/ExternalLink';
import { KitLink } from '../buttons/KitLink';
import { safeLinkTarget } from '../buttons/safeLinkTarget';
import { UnderlinedLinkButton } from '../buttons/UnderlinedLinkButton';
import { getCompositionId } from './getCompositionId';

type Link = { href: string; isExternal: boolean; children?: ReactNode };

export type LinkRules = {
  openLinksInNewTab?: boolean;
  /** Draws all links, in place of the rules below. */
  linkRenderer?: (link: Link, openLinksInNewTab: boolean) => ReactNode;
  /** Opens a help text, whose address begins with "modal/". */
  openModalHelpText?: (address: string) => void;
};

export const LinkRulesContext = createContext<LinkRules>({});

/** `href` has been judged already; a link that could do harm has none. */
export function MarkdownLink({ href, children }: { href?: string; children?: ReactNode }) {
  const { openLinksInNewTab = false, linkRenderer, openModalHelpText } = use(LinkRulesContext);
  const target = safeLinkTarget(href);
  if (!href || !target) return children;

  const isExternal = target.kind === 'web';
  if (linkRenderer) return linkRenderer({ href, isExternal, children }, openLinksInNewTab);

  if (href.startsWith('modal/')) {
    return (
      <UnderlinedLinkButton onClick={() => openModalHelpText?.(href)}>
        {children}
      </UnderlinedLinkButton>
    );
  }

  const compositionId = getCompositionId(href);
  if (compositionId) return <KitLink to={`/r/composition/${compositionId}`}>{children}</KitLink>;
  if (target.kind === 'route') return <KitLink to={href}>{children}</KitLink>;
  if (openLinksInNewTab) return <ExternalLink href={href}>{children}</ExternalLink>;
  return <a href={href}>{children}</a>;
}
