/*
 * Renders groups of links as navigation landmarks, with optional content and a back link above
 * them. It holds no state: the link to mark follows from comparing `pathname` with each link's
 * path. Clicks are reported to the caller before the router's link acts on them, so the caller can
 * take over the navigation.
 */
import { styled } from '@mui/material/styles';
import type { MouseEvent, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Link } from 'react-router';
import { BackLink, type BackLinkProps } from './BackLink';
import { pagedMessages } from './pagedMessages';

const Padded = styled('div')(({ theme }) => ({ padding: theme.spacing(1, 2) }));

const List = styled('ul')({ margin: 0, padding: 0, listStyle: 'none' });

/**
 * The highlight hangs on `aria-current`, so what is seen and what a screen reader announces stay
 * the same.
 */
const MenuLink = styled(Link)(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacing(1),
  minHeight: 48,
  padding: theme.spacing(1, 2),
  color: theme['sidebar-text-colour'],
  textDecoration: 'none',
  '&[aria-current]': {
    borderInlineStart: `4px solid ${theme.palette.primary.main}`,
    backgroundColor: theme['sidebar-background-hover-colour'],
    fontWeight: 'bold',
  },
}));

/**
 * `path` is both the target and the text compared with `pathname`. For "/a/b", links to "/a" and
 * "/a/b" are both marked as current. `id` serves as the React key, so it must be unique within its
 * item.
 */
type NavLink = { id: string; path: string; title: ReactNode };

type Props = {
  /** Path of the current page. The link to this path or to a parent of it is marked as current. */
  pathname: string;
  /**
   * Each item becomes a `nav` element that carries the item's `id`.
   */
  items: readonly { id: string; title?: ReactNode; links: readonly NavLink[] }[];
  /** `event.preventDefault()` keeps the link from navigating. */
  onClick?: (itemIndex: number, linkIndex: number, event: MouseEvent) => void;
  goBackLinkProps?: BackLinkProps;
  /**
   * Replaces `title` as the content of a link. `index` counts within the item, not across all
   * items.
   */
  renderLabel?: (link: NavLink, index: number) => ReactNode;
  children?: ReactNode;
};

// "?page=10" begins with "?page=1", and is another page.
const isAtOrBelow = (pathname: string, path: string) =>
  pathname.startsWith(path) && /^($|[/?&#])/.test(pathname.slice(path.length));

export function SideNavMenu(props: Props) {
  const { pathname, items, onClick, goBackLinkProps, renderLabel, children } = props;
  const label = useIntl().formatMessage(pagedMessages.mainNavigation);
  return (
    <>
      {children}
      {goBackLinkProps && (
        <Padded>
          <BackLink {...goBackLinkProps} />
        </Padded>
      )}
      {items.map(({ id, title, links }, itemIndex) => (
        <nav key={id} id={id} aria-label={label}>
          {title && <Padded>{title}</Padded>}
          <List>
            {links.map((link, linkIndex) => (
              <li key={link.id}>
                <MenuLink
                  to={link.path}
                  aria-current={isAtOrBelow(pathname, link.path) ? 'page' : undefined}
                  data-tour-target={link.id}
                  onClick={(event) => onClick?.(itemIndex, linkIndex, event)}
                >
                  {renderLabel ? renderLabel(link, linkIndex) : link.title}
                </MenuLink>
              </li>
            ))}
          </List>
        </nav>
      ))}
    </>
  );
}
