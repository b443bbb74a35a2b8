import { useIntl } from 'react-intl';
import { type RequestDescription, useRequests } from '@/core/requests';
import { choiceMessages } from '../select/choiceMessages';

/**
 * Sends the requests of one search field. A new request replaces the previous one, whose reply is
 * ignored.
 */
export function useSearchRequest<Reply>(name: string) {
  const { formatMessage } = useIntl();
  const { requestAsync, anyLoading, anyError } = useRequests();
  // An error without a status has the browser's own message, such as "Failed to fetch". It is
  // replaced by a message of the app.
  const serverMessage = anyError?.status ? anyError.message : undefined;
  return {
    search: (request: RequestDescription, onReply: (reply: Reply | undefined) => void) =>
      // The error is ignored here, because `failure` reports it.
      void requestAsync<Reply | undefined>(name, request).then(onReply, () => {}),
    isLoading: anyLoading,
    failure: anyError && (serverMessage || formatMessage(choiceMessages.optionsFailed)),
  };
}
