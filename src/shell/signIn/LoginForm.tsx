/*
 * Renders an account form with whichever e-mail and password fields the caller asks for. The
 * values belong to the form under `model` and go to `onSubmit`, and the caller reports progress
 * and failure back through `submission`. Asking for `passwordConfirmation` turns it into a form
 * for a new password, with a text on the requirements and a rule that both entries match.
 * `showValidation` stays off until a submit has failed, so users are not corrected while they
 * first fill in the form.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Form, formActions, type Validators } from '@/core/forms';
import { useAppDispatch } from '@/core/store';
import { ValidationErrors } from '@/inputs';
import { Alert, MarkdownRenderer } from '@/ui';
import { revealFailure } from '../widgets';
import { AccountInput, EmailInput } from './AccountInput';
import { loginPageMessages as messages } from './loginPageMessages';
import type { LoginValues } from './loginSlice';
import { SubmitButton } from './SubmitButton';
import type { Submission } from './useSignInActions';

const Fields = styled('div')(({ theme }) => ({ display: 'grid', gap: theme.spacing(2) }));

/**
 * The doubled `&&` gives the rule for list items more weight than a rule with a single class.
 */
const Requirements = styled(MarkdownRenderer)(({ theme }) => ({
  marginTop: theme.spacing(1),
  color: theme.palette.text.secondary,
  fontSize: '0.875rem',
  '& p, & ul, && li': { marginBlock: 0, color: 'inherit', fontSize: 'inherit' },
  '& ul': { paddingInlineStart: theme.spacing(2.5) },
}));

/**
 * A rule of the whole form, since it compares two fields. Its name is the key under which the
 * confirmation field supplies the message. Two empty entries are equal and pass, so the rule does
 * not demand a password by itself.
 */
const confirmationRule: Validators = {
  passwordsMatch(form) {
    const { password, passwordConfirmation } = form as LoginValues;
    return password === passwordConfirmation;
  },
};

type Props<Values> = {
  model: string;
  /** The fields to show. */
  questions: Partial<Record<'email' | 'ssoEmail' | 'password' | 'passwordConfirmation', boolean>>;
  buttonText: MessageDescriptor;
  help?: ReactNode;
  submission: Submission;
  returnFailure?: string | MessageDescriptor;
  /** E-mail address to prefill. It may become known only after the first render. */
  loginEmail?: string;
  onSubmit: (values: Values) => void;
};

export function LoginForm<Values>(props: Props<Values>) {
  const { model, questions, buttonText, help, submission, returnFailure, loginEmail, onSubmit } =
    props;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const [showValidation, setShowValidation] = useState(false);
  const emailField = useRef<HTMLInputElement>(null);
  const passwordField = useRef<HTMLInputElement>(null);
  // This one name picks the question, the stored value and the label alike. `ssoEmail` wins if
  // both are requested.
  const emailName = questions.ssoEmail ? 'ssoEmail' : 'email';
  const isNewPassword = questions.passwordConfirmation;
  // While a request runs, the previous error is hidden. Afterwards an error of the submission
  // takes precedence over `returnFailure`.
  const error = submission.loading ? undefined : (submission.error ?? returnFailure);

  useEffect(() => {
    // Runs again when the address arrives later, and then replaces what the field holds.
    if (loginEmail) dispatch(formActions.load(`${model}.${emailName}`, loginEmail));
    // With a known address the password is the next thing to fill in, so it gets the focus. A form
    // without a password field falls back to the e-mail field.
    ((loginEmail && passwordField.current) || emailField.current)?.focus();
  }, [dispatch, model, emailName, loginEmail]);

  return (
    <Form
      model={model}
      validators={isNewPassword ? confirmationRule : undefined}
      onSubmit={(values) => onSubmit(values as Values)}
      onSubmitFailed={() => setShowValidation(true)}
    >
      <Fields>
        {questions[emailName] && (
          <EmailInput
            ref={emailField}
            model={`.${emailName}`}
            label={messages[emailName]}
            required={questions.email}
            showValidation={showValidation}
          />
        )}
        {questions.password && (
          <AccountInput
            ref={passwordField}
            model=".password"
            type="password"
            autoComplete={isNewPassword ? 'new-password' : 'current-password'}
            label={isNewPassword ? messages.createPassword : messages.password}
            required
            help={
              isNewPassword && (
                <Requirements source={formatMessage(messages.passwordRequirements)} />
              )
            }
          />
        )}
        {isNewPassword && (
          <AccountInput
            model=".passwordConfirmation"
            type="password"
            autoComplete="new-password"
            label={messages.confirmPassword}
            required
            help={
              <div aria-live="polite">
                <ValidationErrors
                  model={model}
                  showValidation={showValidation}
                  messages={{ passwordsMatch: messages.passwordsMatch }}
                  hideSiblingErrors
                />
              </div>
            }
          />
        )}
        {help && <div>{help}</div>}
        {error && <Alert ref={revealFailure} tabIndex={-1} severity="error" message={error} />}
        <SubmitButton text={buttonText} loading={submission.loading} />
      </Fields>
    </Form>
  );
}
