/*
 * Turns a notification into a native dialog: without a URL a plain alert, with one a question
 * whose confirmation navigates the app by dispatching `push`.
 */
import type { Store } from 'redux';
import { intlSingleton } from '@/core/language';
import { nativeBridge } from '@/core/native';
import { safeAppPath } from '@/core/safety';
import { push } from '@/core/store';
import { commonMessages } from '@/vocabulary';
import { notificationMessages } from './notificationMessages';

/** Shows a push notification that arrives while the app is open. */
export async function showNotificationDialog(
  title: string | undefined,
  message: string,
  url: string | undefined,
  store: Pick<Store, 'dispatch'>,
): Promise<void> {
  const { formatMessage } = intlSingleton;
  const modals = nativeBridge.getPlugin('Modals');
  // An empty URL counts as none, so the user is not offered a button that leads nowhere.
  if (!url) {
    await modals.alert({
      title: title || formatMessage(notificationMessages.received),
      message,
      buttonTitle: formatMessage(commonMessages.close),
    });
    return;
  }

  const { value: opens } = await modals.confirm({
    title: title ?? '',
    message,
    okButtonTitle: formatMessage(notificationMessages.open),
    cancelButtonTitle: formatMessage(commonMessages.close),
  });
  // `safeAppPath` keeps the navigation inside the app: "updates" becomes "/updates", and an
  // address on another site becomes "/".
  if (opens) store.dispatch(push(safeAppPath(url)));
}
