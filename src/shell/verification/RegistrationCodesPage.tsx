/*
 * Shows either a request to verify the user's e-mail address or the list of registered
 * organisations, with a dialog for entering a registration code. The choice is made on every
 * render from the profile and the stored time of the last skip, so skipping, which stores the
 * current time, brings up the list. The `start` parameter travels through the verification inside
 * the redirect URL, so the dialog can open when the user comes back. The dialog's state lives in
 * `Registrations`, which is mounted only while no verification is asked for.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { selectUserProfile } from '@/core/appState';
import { parseQuery, stringifyQuery } from '@/core/query';
import { LazyComponent, useRouter } from '@/core/routing';
import { pathSegment } from '@/core/safety';
import { selectIsAuthenticated } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { Reference } from '@/fhir';
import {
  selectOrganizationRegistrations,
  selectSuppressEmailVerification,
  setSuppressEmailVerification,
} from '@/state';
import { BodyText, Button, Heading2, Heading3, LoadingStatus } from '@/ui';
import { PageHeaderBar } from '../appBar';
import { Screen } from '../frame';
import { useRestoreOnOpen } from '../remoteData';
import { settingsMessages as messages } from '../settingsMessages';
import { SettingsRow } from '../settingsScreens/SettingsRow';
import { CenteredContainer, LoadFailure } from '../widgets';
import { brandVerificationEndpoint } from './brandVerificationEndpoint';
import { Verification } from './Verification';

/**
 * Serves both as the redirect after the verification and as the base of the organisation links, so
 * it has to stay equal to the route of this page.
 */
const path = '/settings/registrationCodes';
/**
 * One day. The comparison below is strict, so a skip that is exactly 24 hours old no longer
 * counts.
 */
const suppressionInMs = 86_400_000;

/**
 * Presents the named export as `default` for lazy loading. It stands outside the component so that
 * its identity stays the same between renders.
 */
const loadDialog = async () => ({
  default: (await import('../organizations/RegistrationCodeDialog')).RegistrationCodeDialog,
});

const List = styled('ul')(({ theme }) => ({
  margin: theme.spacing(0, 0, 3),
  padding: 0,
  borderTop: `1px solid ${theme.palette.gray.light}`,
  listStyle: 'none',
}));

/**
 * Reads the query parameter `start`, which opens the dialog for a signed-in user. It is "true" or a
 * registration code, which the dialog then checks.
 */
function useStart() {
  // An empty `?start=` counts as absent, because `||` also replaces the empty string.
  const start = parseQuery(useRouter().location.search).start || undefined;
  return { start, code: start === 'true' ? undefined : start };
}

/** Lists the user's organisations, after asking for the verification of their e-mail address. */
export function RegistrationCodesPage() {
  const dispatch = useAppDispatch();
  const { email, email_verified: isVerified } = useAppSelector(selectUserProfile());
  // Without a stored skip this is NaN, every comparison with NaN is false, and so the verification
  // is not suppressed.
  const skippedAt = Date.parse(useAppSelector(selectSuppressEmailVerification) ?? '');
  const isSuppressed = Date.now() - skippedAt < suppressionInMs;
  const asksVerification = email && !isVerified && !isSuppressed;
  // With no `start` in the URL the redirect still gets `start=true`, so the dialog opens after the
  // verification. A code is passed on as it is: `?start=ABC` gives
  // `/settings/registrationCodes?start=ABC`.
  const { start = 'true' } = useStart();
  const title = asksVerification
    ? messages.verifyEmailTitle
    : messages.registrationCodesSettingsTitle;
  // Called here and not in `Registrations`, so the hook keeps its state when the verification
  // gives way to the list.
  const { status, restore } = useRestoreOnOpen();

  return (
    <Screen title={title}>
      <PageHeaderBar message={title} trelVo="/settings" />
      <CenteredContainer component="main" maxWidth="sm" hcenter>
        {asksVerification ? (
          <Verification
            userEmail={email}
            endpoint={brandVerificationEndpoint(runtimeConfig.settings.BRAND)}
            redirect={`${path}?${stringifyQuery({ start })}`}
            isOptional
            onSkip={() => dispatch(setSuppressEmailVerification(new Date().toISOString()))}
          />
        ) : (
          <Registrations status={status} restore={restore} />
        )}
      </CenteredContainer>
    </Screen>
  );
}

export default RegistrationCodesPage;

function Registrations({ status, restore }: ReturnType<typeof useRestoreOnOpen>) {
  const { getState } = useAppStore();
  const { start, code } = useStart();
  const registrations = useAppSelector(selectOrganizationRegistrations);
  // Entries whose organisation has no reference are dropped, since the reference supplies both the
  // list key and the link.
  const organizations = registrations.flatMap(({ organization }) =>
    organization?.reference ? [organization] : [],
  );
  // Undefined means closed, and an object means open, with or without a code. The initialiser runs
  // once per mount, so closing the dialog is final even though `start` remains in the URL, and a
  // later sign-in does not open it.
  const [dialog, setDialog] = useState<{ initialCode?: string } | undefined>(() =>
    start && selectIsAuthenticated()(getState()) ? { initialCode: code } : undefined,
  );

  return (
    <>
      {dialog && (
        <LazyComponent
          loadComponent={loadDialog}
          open
          initialCode={dialog.initialCode}
          onClose={() => setDialog(undefined)}
        />
      )}
      <Heading2 text={messages.registrationCodesSettingsTitle} />
      <BodyText text={messages.registrationCodesSettingsDescription} />
      {registrations.length === 0 && (
        <>
          <LoadingStatus name="registrations" loading={status === 'running'} />
          {status === 'failed' && (
            <LoadFailure message={messages.organizationsFailed} retry={restore} />
          )}
        </>
      )}
      {registrations.length > 0 && (
        <>
          <Heading3 text={messages.registrationCodesOrganizationTitle} />
          <List>
            {organizations.map((organization) => (
              <li key={organization.reference}>
                <SettingsRow
                  to={`${path}/${pathSegment(Reference.getReferenceId(organization) ?? '')}`}
                >
                  {organization.display}
                </SettingsRow>
              </li>
            ))}
          </List>
        </>
      )}
      <div>
        <Button.Primary text={messages.registrationCodeEnterCode} onClick={() => setDialog({})} />
      </div>
    </>
  );
}
