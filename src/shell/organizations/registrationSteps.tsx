/*
 * Renders the steps of the dialog in which a user enters a registration code, confirms it, leaves
 * an organisation or sees the outcome. The steps send no requests: they report the user's choice
 * through callbacks and get the data to show as props. Only the typed code is kept here, in
 * `EnterCodeStep`, until it is submitted. The confirmation step also reads from the store whether
 * the user is signed in, and offers the login instead of the confirm button if not.
 */
import { styled } from '@mui/material/styles';
import { type FormEvent, type ReactNode, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { stringifyQuery } from '@/core/query';
import { selectIsAuthenticated } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { Alert, BodyText, Button, ButtonGroup, glyphs, Heading2, InheritColourIcon } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { settingsMessages } from '../settingsMessages';
import { loginMessages } from '../signIn';
import { DetailInput } from './DetailInput';
import { organizationScreenMessages } from './organizationScreenMessages';
import type { VerifiedCode } from './registrationRequests';
import { StepHeading, stepHeadingId } from './StepHeading';

const Centred = styled('div')(({ theme }) => ({
  paddingBlock: theme.spacing(2),
  textAlign: 'center',
  '& > svg': { color: theme.palette.primary.main },
}));

/**
 * The doubled `&&` counts as two classes, which outranks the `& > svg` rule of `Centred`. With a
 * single `&` the icon would take the primary colour.
 */
const SuccessIcon = styled(InheritColourIcon)(({ theme }) => ({
  '&&': { color: theme['icon-default-success-green-colour'] },
}));

const Categories = styled('ul')(({ theme }) => ({
  margin: theme.spacing(0, 0, 2.5),
  padding: 0,
  fontWeight: 'bold',
  listStyle: 'none',
}));

/**
 * An inline grid follows the `textAlign` of `Centred`, so the column is centred as a whole while
 * its buttons share one width.
 */
const ButtonColumn = styled('div')(({ theme }) => ({
  display: 'inline-grid',
  gap: theme.spacing(1.5),
  '&& > *': { justifyContent: 'center' },
}));

/**
 * Shared by the steps that end in a decision. They collect these two callbacks with a rest
 * parameter and hand them on to `CancelOrConfirm`.
 */
type Choice = { onCancel: () => void; onConfirm: () => void };

const CancelOrConfirm = ({ onCancel, onConfirm }: Choice) => (
  <ButtonGroup>
    <Button.Secondary text={commonMessages.cancelButton} onClick={onCancel} />
    <Button.Primary text={commonMessages.confirm} onClick={onConfirm} />
  </ButtonGroup>
);

const listPath = '/settings/registrationCodes';

/**
 * `textAlign` undoes the centring that the alert would otherwise inherit from `Centred`.
 */
const SpacedAlert = styled(Alert)(({ theme }) => ({
  marginBottom: theme.spacing(2),
  textAlign: 'start',
}));

/** Leads to the login, after which the dialog opens again at the same code. */
function LoginFirst({ code, onCancel }: { code: string; onCancel: () => void }) {
  // This address has a query of its own and is then passed as one value inside the query of the
  // login address. For the code `A1` it is `/settings/registrationCodes?start=A1`, while `from`
  // holds the plain list path without the code.
  const redirect = `${listPath}?${stringifyQuery({ start: code })}`;
  return (
    <>
      <SpacedAlert severity="info" message={organizationScreenMessages.loginFirst} />
      <ButtonGroup>
        <Button.Secondary text={commonMessages.cancelButton} onClick={onCancel} />
        <Button.Primary
          text={loginMessages.login}
          to={`/login?${stringifyQuery({ redirect, from: listPath })}`}
        />
      </ButtonGroup>
    </>
  );
}

type EnterCodeProps = {
  initialCode?: string;
  isInvalid: boolean;
  onConfirm: (code: string) => void;
};

/**
 * `initialCode` only fills the field at the first render. A later change of the prop does not
 * replace what the user has typed unless the component is mounted anew.
 */
export function EnterCodeStep({ initialCode = '', isInvalid, onConfirm }: EnterCodeProps) {
  const [code, setCode] = useState(initialCode);
  const submit = (event: FormEvent) => {
    // Without this the browser would submit the form itself and reload the page. The handler sits
    // on the form so that the Enter key works as well as the button, and it passes the code on
    // exactly as typed, spaces included.
    event.preventDefault();
    onConfirm(code);
  };

  return (
    <form onSubmit={submit}>
      <Heading2 id={stepHeadingId} text={settingsMessages.enterRegistrationCodeTitle} />
      <BodyText text={settingsMessages.enterRegistrationCodeDescription} />
      <DetailInput
        id="registrationCode"
        label={settingsMessages.registrationCode}
        autoFocus
        autoComplete="off"
        spellCheck={false}
        value={code}
        onChange={({ target }) => setCode(target.value)}
        error={isInvalid ? settingsMessages.invalidRegistrationCodeError : undefined}
      />
      <Button.Primary type="submit" disabled={code === ''} text={commonMessages.confirm} />
    </form>
  );
}

/**
 * Both entries need the same keys, because `CodeConfirmationStep` picks one entry by `isJoined`
 * and lays out its three texts in the same way.
 */
const confirmationTexts = {
  join: {
    title: settingsMessages.registrationCodeConfirmationTitle,
    first: settingsMessages.registrationCodeConfirmationDescription1,
    second: settingsMessages.registrationCodeConfirmationDescription2,
  },
  alreadyJoined: {
    title: settingsMessages.registrationEditCodeConfirmationTitle,
    first: settingsMessages.registrationEditCodeConfirmationDescription1,
    second: settingsMessages.registrationEditCodeConfirmationDescription2,
  },
};

type ConfirmationProps = Choice & { verified: VerifiedCode; isJoined: boolean };

/**
 * For a user who has joined already, this step also lists the code's default categories, or a
 * single "none" item if there are none. Whatever props are left over form the `Choice`; a
 * signed-out user gets only its `onCancel`, since confirming needs a login first.
 */
export function CodeConfirmationStep({ verified, isJoined, ...choice }: ConfirmationProps) {
  const { code, organization, defaultCategories } = verified;
  const isSignedIn = useAppSelector(selectIsAuthenticated());
  const { title, first, second } = confirmationTexts[isJoined ? 'alreadyJoined' : 'join'];
  // One set of values serves the title and both descriptions, and each message uses those it
  // mentions. react-intl calls `b` with the text inside the matching tag of a message. The keys
  // are there because the formatted pieces can end up in an array of React children.
  const values = {
    orgName: organization.display,
    regCode: code,
    lineBreak: <br key="lineBreak" />,
    b: (text: ReactNode) => <b key="code">{text}</b>,
  };

  return (
    <Centred>
      <InheritColourIcon icon={glyphs.building} size="4x" />
      <StepHeading text={{ ...title, values }} />
      <BodyText text={{ ...first, values }} />
      {isJoined && (
        <Categories>
          {defaultCategories.map(({ reference, display }) => (
            <li key={reference}>{display}</li>
          ))}
          {defaultCategories.length === 0 && (
            <FormattedMessage {...commonMessages.none} tagName="li" />
          )}
        </Categories>
      )}
      <BodyText text={{ ...second, values }} />
      {isSignedIn ? (
        <CancelOrConfirm {...choice} />
      ) : (
        <LoginFirst code={code} onCancel={choice.onCancel} />
      )}
    </Centred>
  );
}

/**
 * A missing name becomes an empty string in both messages, so the step can be shown even if the
 * registration was not found.
 */
export function LeaveOrganizationStep({ orgName = '', ...choice }: Choice & { orgName?: string }) {
  const values = { orgName };
  return (
    <Centred>
      <InheritColourIcon icon={glyphs.building} size="7x" />
      <StepHeading text={{ ...settingsMessages.leaveOrganizationTitle, values }} />
      <BodyText text={{ ...settingsMessages.leaveOrganizationDescription, values }} />
      <CancelOrConfirm {...choice} />
    </Centred>
  );
}

type OutcomeProps = { orgName?: string; hasLeft?: boolean; onAddAnother?: () => void };

export function OutcomeStep({ orgName = '', hasLeft, onAddAnother }: OutcomeProps) {
  // This is a message key and also the stem of a second one: `orgLeftSuccess` gives the title and
  // `orgLeftSuccessDescription` the text below it. Renaming either message in `settingsMessages`
  // means renaming its partner.
  const outcome = hasLeft ? 'orgLeftSuccess' : 'orgAddedSuccess';
  return (
    <Centred>
      <SuccessIcon icon={glyphs.checkCircle} size="7x" />
      <StepHeading text={{ ...settingsMessages[outcome], values: { orgName } }} />
      <BodyText text={settingsMessages[`${outcome}Description`]} />
      <ButtonColumn>
        <Button.Primary fullWidth to="/home" text={settingsMessages.goToHome} />
        <Button.Secondary
          fullWidth
          text={settingsMessages.registrationCodesAddOtherOrg}
          onClick={onAddAnother}
        />
      </ButtonColumn>
    </Centred>
  );
}
