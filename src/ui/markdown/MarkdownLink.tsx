import { createContext, type ReactNode, use } from 'react';
import { ExternalLink } from '../buttons/ExternalLink';
import { KitLink } from '../buttons/KitLink';
import { safeLinkTarget } from '../buttons/safeLinkTarget';
import { UnderlinedLinkButton } from '../buttons/UnderlinedLinkButton';
import { getCompositionId } from './getCompositionId';

type Link = { href: string; isExternal: boolean; title?: string; children?: ReactNode };

export type LinkRules = {
  openLinksInNewTab?: boolean;
  /** Renders every link, instead of the default rules in `MarkdownLink`. */
  linkRenderer?: (link: Link, openLinksInNewTab: boolean) => ReactNode;
  /** Opens a help text, whose address begins with "modal/". */
  openModalHelpText?: (address: string) => void;
};

export const LinkRulesContext = createContext<LinkRules>({});

type Props = { href?: string; title?: string; children?: ReactNode };

/** The parser has already removed the `href` of unsafe links. These render as plain text. */
export function MarkdownLink({ href, title, children }: Props) {
  const { openLinksInNewTab = false, linkRenderer, openModalHelpText } = use(LinkRulesContext);
  const target = safeLinkTarget(href);
  if (!href || !target) return children;

  const link = { title, children };
  const isExternal = target.kind === 'web';
  if (linkRenderer) return linkRenderer({ href, isExternal, ...link }, openLinksInNewTab);
  if (href.startsWith('modal/')) {
    return <UnderlinedLinkButton {...link} onClick={() => openModalHelpText?.(href)} />;
  }
  const compositionId = getCompositionId(href);
  if (compositionId) return <KitLink {...link} to={`/r/composition/${compositionId}`} />;
  if (target.kind === 'route') return <KitLink {...link} to={href} />;
  if (openLinksInNewTab) return <ExternalLink {...link} href={href} />;
  return <a {...link} href={target.href} />;
}
