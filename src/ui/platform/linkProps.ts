import { Link } from 'react-router';
import { safeLinkTarget } from '../buttons/safeLinkTarget';

/** The props that turn a MUI button into a link; none for a missing or unsafe target. */
export function linkProps(to: string | undefined): object {
  const target = safeLinkTarget(to);
  if (!target) return {};
  if (target.kind === 'route') return { component: Link, to: target.href };
  const newTab = target.kind === 'web' && { target: '_blank', rel: 'noreferrer' };
  return { component: 'a', href: target.href, ...newTab };
}
