/*
 * Builds the function behind the share and copy buttons and reports each success to analytics.
 * Title, description and app name become one record, and then the ways of passing it on are tried
 * in a fixed order. The first copy that succeeds, or the first sheet that is tried, ends the
 * attempt. `openSheet` and `copy` turn failures into log entries, so a click handler need not
 * catch them.
 */
import { type OptionsObject, useSnackbar } from 'notistack';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { formatMessageOrString } from '@/ui';
import { appLogger, commonMessages } from '@/vocabulary';
import { resourceSharingMessages } from './resourceSharingMessages';

type Share = (
  url: string | undefined,
  title: string,
  /** Properties of the analytics event that is sent after sharing. */
  payload?: object,
  /** Text that accompanies the link. Defaults to the title. */
  description?: string,
) => Promise<void>;

const ShareType = { mobile: 'mobile', clipboard: 'clipboard' } as const;

/**
 * `preventDuplicate` keeps repeated clicks from stacking the same notice.
 */
const atTop: OptionsObject = {
  anchorOrigin: { vertical: 'top', horizontal: 'center' },
  preventDuplicate: true,
  // Screen readers already get the snackbar's text from a live region.
  SnackbarProps: { 'aria-hidden': true },
};

function appName() {
  if (runtimeConfig.isDoveruzUdu) return commonMessages.companyName;
  return runtimeConfig.isEVApp ? commonMessages.evAppName : commonMessages.appName;
}

/**
 * Returns a function that shares a link. The native app opens its share sheet. A browser copies the
 * link, and opens a share sheet if it cannot copy.
 */
export function useShare(
  copyOnly = false,
  eventName: AnalyticsEventName = AnalyticsEventName.resourceShared,
): Share {
  const intl = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const logEvent = useLogEvent();

  // With the title 'Title' and no description, the shared text becomes 'Title (shared from the
  // ...)'.
  return async (url, title, payload = {}, description = title) => {
    if (!url) {
      appLogger.error('No share url provided');
      return;
    }
    const origin = formatMessageOrString(intl, {
      ...resourceSharingMessages.sharedFrom,
      values: { appName: intl.formatMessage(appName()) },
    });
    const record = { title, text: `${description} (${origin})`, url };

    // Dismissing the browser's sheet rejects just like a failure, so it leads to a logged warning
    // and no event.
    async function openSheet(share: () => Promise<unknown>) {
      try {
        await share();
        logEvent(eventName, { shareType: ShareType.mobile, ...payload });
      } catch (error) {
        appLogger.warn(error, 'Error during share');
      }
    }

    // Takes a function rather than a promise, so that an immediate throw, such as reading
    // `writeText` of a missing clipboard, lands in the `try` as well. False tells the caller to go
    // on to the next way.
    async function copy(write: () => Promise<unknown>): Promise<boolean> {
      try {
        await write();
      } catch (error) {
        appLogger.warn(error, 'Error during copy');
        return false;
      }
      logEvent(eventName, { shareType: ShareType.clipboard, ...payload });
      const confirmation = intl.formatMessage(resourceSharingMessages.linkCopied);
      enqueueSnackbar(confirmation, { ...atTop, variant: 'success', autoHideDuration: 2500 });
      return true;
    }

    if (nativeBridge.isNative && !copyOnly) {
      const sheet = nativeBridge.getPlugin('Share');
      return openSheet(() => sheet.share({ ...record, dialogTitle: title }));
    }
    if (await copy(() => nativeBridge.getPlugin('Clipboard').write({ url }))) return;
    // Ends the attempt even if the sheet is dismissed, so the advice below is left for browsers
    // that have no sheet.
    if (navigator.share) return openSheet(() => navigator.share(record));
    if (await copy(() => navigator.clipboard.writeText(url))) return;
    const advice = intl.formatMessage(resourceSharingMessages.noCopySupport);
    enqueueSnackbar(advice, { ...atTop, variant: 'info', autoHideDuration: 5000 });
  };
}
