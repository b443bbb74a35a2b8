import { styled } from '@mui/material/styles';
import type { MouseEvent } from 'react';
import { useIntl } from 'react-intl';
import { Link } from 'react-router';
import { pageUrl } from '../body/pageUrl';
import { PageStatusIcon } from './PageStatusIcon';
import { PercentComplete } from './PercentComplete';
import { pagedMessages } from './pagedMessages';
import { type PageMenuProps, usePageEntries } from './usePageEntries';

export const sideWidth = 300;

const Side = styled('nav')(({ theme }) => ({
  position: 'fixed',
  insetInlineStart: 0,
  top: 0,
  bottom: 0,
  boxSizing: 'border-box',
  width: sideWidth,
  // Below the header of the screen.
  paddingTop: 50,
  overflowY: 'auto',
  backgroundColor: theme['sidebar-background-colour'],
}));

const Progress = styled('div')(({ theme }) => ({ padding: theme.spacing(2) }));

const List = styled('ul')({ margin: 0, padding: 0, listStyle: 'none' });

const PageLink = styled(Link)(({ theme }) => ({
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

/** All pages beside the questions, where there is room. */
export function SidePageMenu(props: PageMenuProps) {
  const { currentPage, changePage } = props;
  const { formatMessage } = useIntl();
  const entries = usePageEntries(props);

  const open = (event: MouseEvent, page: number) => {
    // Another window or tab opens the link by itself.
    if (event.ctrlKey || event.metaKey || event.shiftKey) return;
    event.preventDefault();
    changePage(page, entries[page]?.firstError);
  };

  return (
    <Side aria-label={formatMessage(pagedMessages.mainNavigation)}>
      <Progress>
        <PercentComplete form={props.form} />
      </Progress>
      <List>
        {entries.map(({ linkId, title, status }, page) => (
          <li key={linkId}>
            <PageLink
              to={pageUrl(page)}
              aria-current={page === currentPage ? 'page' : undefined}
              onClick={(event) => open(event, page)}
            >
              {title}
              {status && <PageStatusIcon status={status} />}
            </PageLink>
          </li>
        ))}
      </List>
    </Side>
  );
}
