/*
 * Collects the consents of a sign-up before the login page opens. The `type` in the URL's query
 * picks the texts and decides whether the organization's agreement is asked for, while `product`
 * picks which agreement is linked. The ticks live in local state until the button is pressed. A
 * complete set is saved through `givenConsents` and also passed to `/login` in the query; an
 * incomplete one stays here and marks the required boxes that are still empty.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useId, useState } from 'react';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { mergeQuery, parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { SignInMode } from '@/core/session';
import { ValidationErrorText } from '@/inputs';
import { appCommonMessages, BsStyleButton, ButtonGroup, InfoMailLink } from '@/ui';
import {
  PrivacyNoticeFrameLink,
  SoftwareAgreementFrameLink,
  StandardSoftwareAgreementFrameLink,
  TermsOfUseFrameLink,
} from '../branding';
import { type GivenConsents, givenConsents } from './givenConsents';
import { registrationConsentMessages as messages } from './registrationConsentMessages';

const texts = {
  individual: {
    description: messages.platformDescriptionIndividual,
    storage: messages.dataStorageToUIndividual,
    heading: messages.privacyToUHeader,
  },
  organization: {
    description: messages.platformDescriptionOrganization,
    storage: messages.dataStorageToUOrganization,
    heading: messages.privacySoftwareTouHeader,
  },
};

const Stack = styled('div')(({ theme }) => ({
  display: 'grid',
  // Without the minimum of 0, the longest word would widen the column.
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: theme.spacing(2),
  '& > p, & > h3': { margin: 0 },
  '& > h3': { fontSize: '1.125rem' },
}));

const Choice = styled('label')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(1.5),
  cursor: 'pointer',
  '& > input': {
    flexShrink: 0,
    width: '1.5rem',
    height: '1.5rem',
    margin: 0,
    accentColor: theme.palette.primary.main,
  },
  '& > span': { minWidth: 0 },
}));

const Subdued = styled('span')(({ theme }) => ({ color: theme.palette.text.secondary }));

export function RegistrationConsentForm() {
  const { formatMessage } = useIntl();
  const { location, history } = useRouter();
  const { type, product } = parseQuery(location.search);
  const isOrganization = type === SignInMode.signupOrganization;
  // `organizationConsent` has three states: true and false are answers to a box that is shown, and
  // undefined means that the question is not asked. Starting it at false for an individual would
  // block the submit with a box that never appears.
  const [consents, setConsents] = useState<GivenConsents>({
    termsConsent: false,
    marketingConsent: false,
    organizationConsent: isOrganization ? false : undefined,
  });
  const [requiredVisible, setRequiredVisible] = useState(false);

  function toggleConsent(name: keyof GivenConsents): void {
    setConsents({ ...consents, [name]: !consents[name] });
    // A change hides the error texts of both required boxes; the next submit decides afresh which
    // of them to show.
    setRequiredVisible(false);
  }

  function handleSubmit(): void {
    // Only an explicit false blocks here. An individual with ticked terms has `true && undefined
    // !== false`, which is complete; an organization with ticked terms but an open agreement has
    // `true && false !== false`, which is not. The marketing consent is left out because it is
    // optional.
    const isComplete = consents.termsConsent && consents.organizationConsent !== false;
    if (isComplete) {
      givenConsents.save(consents);
      // The consents are merged with the present query rather than replacing it, as the login page
      // also needs parameters such as `type`.
      history.push(`/login?${mergeQuery(consents, location.search)}`);
    } else {
      setRequiredVisible(true);
    }
  }

  const values = {
    appName: formatMessage(appCommonMessages.appName),
    privacyNoticeLink: <PrivacyNoticeFrameLink />,
    termsOfUseLink: <TermsOfUseFrameLink />,
    infoEmail: <InfoMailLink />,
    softwareAgreementLink:
      product === 'trelvo2' ? (
        <StandardSoftwareAgreementFrameLink />
      ) : (
        <SoftwareAgreementFrameLink />
      ),
  };
  // Every message gets the same set of values and uses just the placeholders that its text
  // contains.
  const say = (message: MessageDescriptor) => <FormattedMessage {...message} values={values} />;
  // Builds the props that a box needs for one consent. `Boolean` turns an undefined consent into
  // false, since React treats a checkbox with an undefined `checked` as uncontrolled.
  const box = (name: keyof GivenConsents) => ({
    checked: Boolean(consents[name]),
    onToggle: () => toggleConsent(name),
  });
  const { description, storage, heading } = texts[isOrganization ? 'organization' : 'individual'];

  return (
    <Stack>
      <p>{say(description)}</p>
      <p>{say(storage)}</p>
      <h3>{say(heading)}</h3>
      <p>{say(messages.learnMorePrivacyToU)}</p>
      {isOrganization && (
        <ConsentBox {...box('organizationConsent')} showsRequired={requiredVisible}>
          {say(messages.termsConsentSoftwareAgreementText)}
        </ConsentBox>
      )}
      <ConsentBox {...box('termsConsent')} showsRequired={requiredVisible}>
        {say(messages.termsConsentText)}
      </ConsentBox>
      <ConsentBox {...box('marketingConsent')}>
        {say(messages.marketingConsentText)} <Subdued>{say(messages.optionalSubtext)}</Subdued>
      </ConsentBox>
      <ButtonGroup>
        <BsStyleButton bsStyle="primary" size="large" onClick={handleSubmit}>
          {say(appCommonMessages.continue)}
        </BsStyleButton>
      </ButtonGroup>
    </Stack>
  );
}

type BoxProps = {
  checked: boolean;
  onToggle: () => void;
  showsRequired?: boolean;
  children: ReactNode;
};

/**
 * Marks itself as missing only if it is required, a submit was tried and it is still empty. The
 * marketing box passes no `showsRequired`, so it never shows an error. The input refers to the
 * error's id only while that element is rendered.
 */
function ConsentBox({ checked, onToggle, showsRequired, children }: BoxProps) {
  const errorId = useId();
  const isMissing = showsRequired && !checked;
  return (
    <div>
      <Choice>
        <input
          type="checkbox"
          checked={checked}
          onChange={onToggle}
          aria-invalid={isMissing}
          aria-describedby={isMissing ? errorId : undefined}
        />
        <span>{children}</span>
      </Choice>
      {isMissing && (
        <ValidationErrorText id={errorId} role="alert">
          <FormattedMessage {...messages.required} />
        </ValidationErrorText>
      )}
    </div>
  );
}
