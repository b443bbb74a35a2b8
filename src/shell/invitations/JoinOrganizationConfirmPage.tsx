/*
 * Asks the user to confirm that they join the organisation named in the invitation token, and then
 * carries the joining out. `useJoin` holds the process: `accept` gets the local bundle to the
 * server and claims the patient, and `join` wraps it with the busy state, the error message and
 * the steps that follow a success. Those steps verify the user, restore the remote data and open
 * the `/update` screen of the same invitation. A refusal leaves the user here, free to confirm
 * again.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { useLazyResourceQuery, useQueryClient, verifyUserResource } from '@/core/query';
import { waitWithLimit } from '@/core/requests';
import type { ScreenProps } from '@/core/routing';
import { replace, selectRouterPath, useAppSelector, useAppStore } from '@/core/store';
import { selectContentStatus, selectOrganizationPatientReferences, selectProvince } from '@/state';
import {
  Alert,
  BsStyleButton,
  ButtonGroup,
  glyphs,
  InheritColourIcon,
  LoadingStatus,
  SectionTitle,
} from '@/ui';
import { appLogger, commonMessages, RegistrationResult } from '@/vocabulary';
import { sendUnsentBundle, useEnsureBundle } from '../bundle';
import { useClaimPatient, useRestore } from '../remoteData';
import { invitationMessages as messages } from './invitationMessages';
import { invitationPath } from './invitationPath';
import { JoinScreen } from './JoinScreen';
import { useInviteClaims } from './useInviteClaims';

const Building = styled(InheritColourIcon)(({ theme }) => ({
  alignSelf: 'center',
  marginTop: theme.spacing(4),
  color: theme.palette.primary.main,
}));

export function JoinOrganizationConfirmPage({ match }: ScreenProps<{ token: string }>) {
  const { token } = match.params;
  const { formatMessage } = useIntl();
  const { organizationName } = useInviteClaims(token);
  // The same `values` fill `{orgName}` in the title and the description, so a token without an
  // organisation name still gives complete sentences.
  const values = { orgName: organizationName ?? formatMessage(messages.unknownOrganization) };
  const { join, isJoining, failure } = useJoin(token);

  return (
    <JoinScreen>
      <LoadingStatus loading={isJoining} />
      {failure && <Alert severity="error" message={failure} />}
      <Building icon={glyphs.building} size="4x" />
      <SectionTitle
        title={{ ...messages.title, values }}
        description={{ ...messages.description, values }}
        DescriptionWrapper="p"
      />
      <ButtonGroup>
        <BsStyleButton size="large" to="/home">
          <FormattedMessage {...commonMessages.cancelButton} />
        </BsStyleButton>
        <BsStyleButton size="large" bsStyle="primary" aria-disabled={isJoining} onClick={join}>
          <FormattedMessage {...commonMessages.confirm} />
        </BsStyleButton>
      </ButtonGroup>
    </JoinScreen>
  );
}

export default JoinOrganizationConfirmPage;

function useJoin(token: string) {
  const client = useQueryClient();
  const { dispatch, getState } = useAppStore();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { restoreRemoteUserData } = useRestore(dispatch, region, contentStatus);
  const ensureBundle = useEnsureBundle();
  const { claim } = useClaimPatient();
  // With `no-cache` the verification asks the server and neither reads nor fills the cache.
  const [verifyUser] = useLazyResourceQuery(verifyUserResource, { fetchPolicy: 'no-cache' });
  const [isJoining, setIsJoining] = useState(false);
  const [failure, setFailure] = useState<MessageDescriptor>();

  /** Resolves with an error message, or with undefined once the user is a member. */
  async function accept(): Promise<MessageDescriptor | undefined> {
    // The order matters: the bundle has to exist before it can be sent, and the claim comes after
    // both. If either step throws, nothing is claimed and the user sees the general failure
    // message.
    try {
      await ensureBundle();
      await waitWithLimit(sendUnsentBundle(client));
      // `getState()` is read here, after the awaits, so the claim uses the references that the
      // store holds now and not those from the last render.
      const reply = await claim(selectOrganizationPatientReferences(getState()), token);
      if (reply?.status === RegistrationResult.success) return undefined;
      if (reply?.status === RegistrationResult.alreadyRegistered) {
        return messages.acceptInvitationExpired;
      }
      appLogger.error('Failed to claim user data for token (Invalid status)');
    } catch (error) {
      appLogger.error(error, 'Failed to claim user data for token');
    }
    // Reached after an exception, after a missing reply and after a status other than the two
    // handled above.
    return messages.acceptInvitationFailed;
  }

  async function join(): Promise<void> {
    // `aria-disabled` leaves the button focusable but does not stop clicks, so this check has to
    // keep a second click from claiming again.
    if (isJoining) return;
    // Remembered for the comparison at the end: whoever leaves this screen while the requests run
    // is not pulled back to the invitation.
    const path = selectRouterPath(getState());
    setIsJoining(true);
    setFailure(undefined);
    const refusal = await accept();
    // Only a refusal ends the busy state. After a success `isJoining` stays true during the
    // remaining steps, so the invitation cannot be claimed a second time.
    if (refusal) {
      setFailure(refusal);
      setIsJoining(false);
      return;
    }

    // The invitation is used up, so the user must get to the next screen even if a request fails.
    await verifyUser({ variables: { id: token } });
    // A failed restore is logged and then ignored, because the details screen loads the patient by
    // itself.
    await restoreRemoteUserData(undefined, true).catch((error) =>
      appLogger.error(error, 'Failed to restore user data after joining'),
    );
    if (selectRouterPath(getState()) === path) dispatch(replace(`${invitationPath(token)}/update`));
  }

  return { join, isJoining, failure };
}
