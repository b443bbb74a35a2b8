import { useSnackbar } from 'notistack';
import { useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { formatMessageOrString } from '@/ui';
import type { SectionMessages } from './homeSectionMessages';

/** Says that an item is on the other tab now, and whether a hidden one has come up for it. */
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
      // The snackbar host announces it.
      SnackbarProps: { 'aria-hidden': true },
    });
  };
}
