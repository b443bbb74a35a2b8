/*
 * Translates a title and an optional text and queues them as one notistack snackbar, through one
 * function for errors and one for successes.
 */
import { useSnackbar } from 'notistack';
import { useIntl } from 'react-intl';
import { formatMessageOrString, type Message } from '@/ui';

/** Shows a title, and optionally a text below it, in a snackbar. */
export function useToast() {
  const intl = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const show = (variant: 'error' | 'success') => (title: Message, text?: Message) => {
    const heading = formatMessageOrString(intl, title);
    const content = text && (
      <>
        <strong>{heading}</strong> <div>{formatMessageOrString(intl, text)}</div>
      </>
    );
    // Without a text `content` is undefined, so the plain heading is shown.
    enqueueSnackbar(content ?? heading, { variant });
  };
  return { error: show('error'), success: show('success') };
}
