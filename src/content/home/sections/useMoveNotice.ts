import { useSnackbar } from 'notistack';
import { useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { formatMessageOrString } from '@/ui';
import type { SectionMessages } from './homeSectionMessages';

/**
 * Returns a function that notifies the person that an item was archived or unarchived, and
 * whether a hidden item has become visible in the place of the moved one.
 */
export function useMoveNotice({ moved, added }: SectionMessages) {
  const intl = useIntl();
  const { enqueueSnackbar } = useSnackbar();

  return ({ title }: FeedItem, bringsUpHiddenItem: boolean) => {
    const notice = formatMessageOrString(intl, { ...moved, values: { title: title.trim() } });
    const addition = bringsUpHiddenItem && added ? ` ${intl.formatMessage(added)}` : '';
    enqueueSnackbar(notice + addition, {
      variant: 'success',
      autoHideDuration: 3500,
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
      // Hidden from screen readers, because the snackbar host announces the message already.
      SnackbarProps: { 'aria-hidden': true },
    });
  };
}
