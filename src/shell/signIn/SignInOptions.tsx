/*
 * Lays out the ways into an account: Google and single sign-on in one column, the e-mail form in
 * the other, and a divider between them. The caller supplies the texts and the e-mail form as
 * children, while `actions` supplies the handlers and the state of the submissions, so nothing is
 * stored here. `actions.loginWithSSO` decides whether single sign-on is a plain button or a form
 * that asks for an e-mail address first.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { appCommonMessages, BsStyleButton, glyphs, InheritColourIcon, media } from '@/ui';
import { LoginForm } from './LoginForm';
import { loginPageMessages as messages } from './loginPageMessages';
import type { LoginQuery } from './loginQuery';
import { ssoLoginModel } from './loginSlice';
import googleMark from './pictures/google.svg';
import type { SignInActions } from './useSignInActions';

export type ViewProps = { query: LoginQuery; actions: SignInActions };

const sideBySide = `@media ${media['tablet-screen']}`;

/**
 * Narrow screens stack the three parts in one column. From the tablet width on, the outer columns
 * share the space equally and the middle one is only as wide as the divider's content.
 */
const Columns = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(1, 4),
  [sideBySide]: { gridTemplateColumns: '1fr auto 1fr' },
}));

/**
 * The two pseudo-elements are the lines on either side of the word. `flexGrow` stretches them
 * along the flex direction and the minimum of 1 keeps them visible across it, so switching to
 * `column` turns the horizontal lines into vertical ones without other changes.
 */
const Or = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(1),
  color: theme.palette.text.secondary,
  '&::before, &::after': {
    content: '""',
    flexGrow: 1,
    minWidth: 1,
    minHeight: 1,
    backgroundColor: theme.palette.grey[400],
  },
  [sideBySide]: { flexDirection: 'column' },
}));

const Option = styled('section')(({ theme }) => ({ marginBottom: theme.spacing(2) }));

const Heading = styled('h3')(({ theme }) => ({ margin: theme.spacing(1, 0), fontSize: '1rem' }));

const Note = styled('p')(({ theme }) => ({
  margin: theme.spacing(1, 0),
  color: theme.palette.text.secondary,
}));

const OptionButton = styled(BsStyleButton)({ width: '100%', minHeight: 44, textTransform: 'none' });

type Props = ViewProps & {
  googleText: MessageDescriptor;
  googleNote?: MessageDescriptor;
  ssoText: MessageDescriptor;
  /** The e-mail form. */
  children: ReactNode;
};

/** Google and single sign-on on one side, e-mail and password on the other. */
export function SignInOptions(props: Props) {
  // The single sign-on form has its own model and submission, so what is typed there stays apart
  // from the e-mail form in `children`.
  const { actions, googleText, googleNote, ssoText, children } = props;
  return (
    <Columns>
      <div>
        <GoogleOption text={googleText} note={googleNote} onClick={actions.authWithGoogle} />
        <Option>
          <Heading>
            <FormattedMessage {...messages.usingSSO} />
          </Heading>
          {actions.loginWithSSO ? (
            <LoginForm
              model={ssoLoginModel}
              questions={{ ssoEmail: true }}
              buttonText={appCommonMessages.continue}
              submission={actions.ssoForm}
              returnFailure={actions.returnFailure}
              loginEmail={actions.loginEmail}
              onSubmit={actions.handleSSOSubmit}
            />
          ) : (
            <OptionButton
              startIcon={<InheritColourIcon icon={glyphs.lock} />}
              onClick={actions.authWithSSO}
            >
              <FormattedMessage {...ssoText} />
            </OptionButton>
          )}
        </Option>
      </div>
      <Or>
        <FormattedMessage {...messages.or} />
      </Or>
      <Option>
        <Heading>
          <FormattedMessage {...messages.usingEmail} />
        </Heading>
        {children}
      </Option>
    </Columns>
  );
}

type GoogleProps = { text: MessageDescriptor; note?: MessageDescriptor; onClick: () => void };

/**
 * Draws the Google button under its heading; without a `note` no paragraph is rendered. The mark
 * has an empty `alt` because the button's text already names the action.
 */
export function GoogleOption({ text, note, onClick }: GoogleProps) {
  return (
    <Option>
      <Heading>
        <FormattedMessage {...messages.usingGoogle} />
      </Heading>
      <OptionButton
        startIcon={<img src={googleMark} alt="" width={18} height={18} />}
        onClick={onClick}
      >
        <FormattedMessage {...text} />
      </OptionButton>
      {note && (
        <Note>
          <FormattedMessage {...note} />
        </Note>
      )}
    </Option>
  );
}
