/*
 * Turns the code in the path into a destination and leaves for it at once, showing only a loader
 * or an error meanwhile. A code that already looks like a token is used directly; for others the
 * server is asked for a token or a URL.
 */
import { useEffect, useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { shortCodeApi } from '@/core/endpoints';
import { type RequestError, useRequests } from '@/core/requests';
import type { ScreenProps } from '@/core/routing';
import { pathSegment } from '@/core/safety';
import { replace, useAppDispatch } from '@/core/store';
import { appCommonMessages, LoadingStatus, LoadingStatusProvider } from '@/ui';
import { appLogger } from '@/vocabulary';
import { TokenPageLoader } from './TokenPageLoader';
import { tokenMessages } from './tokenMessages';

/**
 * Matches two or three parts separated by dots, of which the third may be empty. `e30.abc.x`
 * passes and skips the request, while `join-harbour` has no dot and is looked up.
 */
const tokenShape = /^[\w=-]+\.[\w=-]+(\.[\w.+/=-]*)?$/;

/** Looks up the token or the URL behind a short code, and opens it. */
export function ShortCodePage({ match, location: { search } }: ScreenProps<{ code: string }>) {
  const { code } = match.params;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { requestAsync, anyLoading } = useRequests();
  const [failure, setFailure] = useState<MessageDescriptor>();

  useEffect(() => {
    async function resolve(): Promise<void> {
      const { token, url }: { token?: string; url?: string } = tokenShape.test(code)
        ? { token: code }
        : await requestAsync('shortCode', shortCodeApi.get(code));
      if (token) dispatch(replace(`/token/${pathSegment(token)}${search}`));
      else if (url && /^https?:\/\//i.test(url)) window.location.replace(url);
      else setFailure(tokenMessages.unknownLink);
    }

    // The effect runs again when the code changes, and an error from the previous code must not
    // remain on the screen.
    setFailure(undefined);
    resolve().catch((error?: RequestError) => {
      appLogger.error(error, 'Failed to resolve the short code');
      // Only a 404 says that the code does not exist. Other errors may pass, so the user is asked
      // to try again.
      setFailure(
        error?.status === 404 ? tokenMessages.unknownLink : appCommonMessages.pleaseTryAgain,
      );
    });
  }, [code, search, dispatch, requestAsync]);

  return (
    <LoadingStatusProvider Loader={TokenPageLoader}>
      <LoadingStatus loading={anyLoading} error={failure && formatMessage(failure)} />
    </LoadingStatusProvider>
  );
}

export default ShortCodePage;
