/*
 * Renders the element that fits the target in `to`. `safeLinkTarget` classifies it: web addresses
 * open in a new tab, addresses such as "tel:811" get a plain anchor, and routes go through the
 * router.
 */
import type { MouseEventHandler, ReactNode, Ref } from 'react';
import { Link } from 'react-router';
import { safeLinkTarget } from './safeLinkTarget';

type Props = {
  to: string;
  children?: ReactNode;
  onClick?: MouseEventHandler<HTMLAnchorElement>;
  className?: string;
  'aria-label'?: string;
  'aria-labelledby'?: string;
  id?: string;
  'data-qa-id'?: string;
  title?: string;
  /** History state. Used only when the link leads to a screen of the app. */
  state?: unknown;
  ref?: Ref<HTMLAnchorElement>;
};

export function KitLink(props: Props) {
  const { to, children, onClick, className, 'aria-label': label, title, ref } = props;
  const { id, 'aria-labelledby': labelledBy, state } = props;
  // Only the props named here reach the element. A new prop has to be added to this list as well
  // as to the type.
  const shared = {
    'data-qa-id': props['data-qa-id'],
    onClick,
    className,
    'aria-label': label,
    'aria-labelledby': labelledBy,
    id,
    title,
    ref,
  };

  const target = safeLinkTarget(to);
  switch (target?.kind) {
    case 'web':
      return (
        <a {...shared} href={target.href} target="_blank" rel="noreferrer">
          {children}
        </a>
      );
    case 'device':
      return (
        <a {...shared} href={target.href}>
          {children}
        </a>
      );
    case 'route':
      return (
        <Link {...shared} to={target.href} state={state}>
          {children}
        </Link>
      );
    // Without a usable target the content stays visible in its style, but the click handler is
    // dropped too.
    default:
      return <span className={className}>{children}</span>;
  }
}
