/*
 * Serves as the `Loader` of the token and short-code pages, which render no other content. An
 * error brings up a whole screen of its own, with the message announced as an alert.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { BsStyleButton, type LoaderProps, ManagedSection } from '@/ui';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { tokenMessages } from './tokenMessages';

const Failure = styled('h1')(({ theme }) => ({
  margin: theme.spacing(10, 0, 3),
  color: theme['error-validation-text-colour'],
  fontSize: '1.25rem',
}));

/** Shows the loading state of the token screens, or their error with a link to the home screen. */
export function TokenPageLoader({ error, loading }: LoaderProps) {
  // `error` may be `false` or undefined, which shows no error screen, a ready text, or an object
  // whose `message` is shown. `ManagedSection` is rendered in all these cases and depends on
  // `loading` alone.
  return (
    <>
      {error && (
        <Screen title={tokenMessages.title}>
          <CenteredContainer component="main" textcenter hcenter>
            <div role="alert">
              <Failure>{typeof error === 'string' ? error : error.message}</Failure>
            </div>
            <div>
              <BsStyleButton bsStyle="primary" to="/home">
                <FormattedMessage {...tokenMessages.returnToHome} />
              </BsStyleButton>
            </div>
          </CenteredContainer>
        </Screen>
      )}
      <ManagedSection loading={loading} />
    </>
  );
}
