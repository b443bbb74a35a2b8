import { useIntl } from 'react-intl';
import { type RequestDescription, useRequests } from '@/core/requests';
import { choiceMessages } from '../select/choiceMessages';

/** One named request at a time: the reply to one that was replaced is dropped. */
export function useSearchRequest<Reply>(name: string) {
  const { formatMessage } = useIntl();
  const { requestAsync, anyLoading, anyError } = useRequests();
  // Without a status the message is the browser's own, such as "Failed to fetch".
  const serverMessage = anyError?.status ? anyError.message : undefined;
  return {
    search: (request: RequestDescription, onReply: (reply: Reply | undefined) => void) =>
      // A failure is returned as `failure`.
      void requestAsync<Reply | undefined>(name, request).then(onReply, () => {}),
    isLoading: anyLoading,
    failure: anyError && (serverMessage || formatMessage(choiceMessages.optionsFailed)),
  };
}
