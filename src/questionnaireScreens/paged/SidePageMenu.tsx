import { styled } from '@mui/material/styles';
import type { MouseEvent } from 'react';
import { statusHeight } from '@/ui';
import { pageUrl } from '../body/pageUrl';
import { PageStatusIcon } from './PageStatusIcon';
import { SideNavMenu } from './SideNavMenu';
import { type PageMenuProps, usePageEntries } from './usePageEntries';

export const sideWidth = 300;

const Side = styled('div')(({ theme }) => ({
  position: 'fixed',
  insetInlineStart: 0,
  bottom: `var(${statusHeight}, 0px)`,
  boxSizing: 'border-box',
  width: sideWidth,
  // The submit bar may lie over the menu's end.
  paddingBlock: theme.spacing(2, 10),
  scrollPaddingBottom: theme.spacing(10),
  overflowY: 'auto',
  backgroundColor: theme['sidebar-background-colour'],
  '@media print': { display: 'none' },
}));

/**
 * The menu of all pages at the side of wide screens. `top` is the lower edge of the bars above it.
 */
export function SidePageMenu({ top, ...props }: PageMenuProps & { top: string }) {
  const { currentPage, changePage } = props;
  const entries = usePageEntries(props);
  const links = entries.map(({ linkId, title, status }, page) => ({
    id: linkId,
    path: pageUrl(page),
    title: (
      <>
        {title}
        {status && <PageStatusIcon status={status} />}
      </>
    ),
  }));

  const open = (_item: number, page: number, event: MouseEvent) => {
    // With these keys the browser opens the link in a new tab or window.
    if (event.ctrlKey || event.metaKey || event.shiftKey) return;
    event.preventDefault();
    changePage(page, entries[page]?.firstError);
  };

  return (
    <Side style={{ top }}>
      <SideNavMenu
        pathname={pageUrl(currentPage)}
        items={[{ id: 'qr-nav', links }]}
        onClick={open}
      />
    </Side>
  );
}
