/*
 * Loads what the organisation already knows about the new member and lets them complete it. The
 * data comes in a chain: the token names the patient, the patient names the managing organisation,
 * and that organisation's id fetches the categories for the form. Each query is skipped until the
 * step before it has delivered an id. Saving goes through `useUpdateProfile` and, if it succeeds,
 * leads to the organisation's page in the settings.
 */
import { styled } from '@mui/material/styles';
import { useSnackbar } from 'notistack';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { patientSearchResource, useResourceQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { pathSegment } from '@/core/safety';
import { replace, useAppDispatch, useAppSelector } from '@/core/store';
import { Patient, Reference } from '@/fhir';
import { selectOrganizationRegistrations } from '@/state';
import { Alert, LoadingStatus } from '@/ui';
import { appLogger } from '@/vocabulary';
import {
  CompleteDetailsForm,
  groupEnabledCategories,
  OrganizationCategoriesResource,
  observationsInEffect,
  type SubmitDetails,
  useUpdateProfile,
} from '../organizations';
import { firstSearchResult } from '../remoteData';
import { LoadFailure, revealFailure } from '../widgets';
import { invitationMessages as messages } from './invitationMessages';
import { JoinScreen } from './JoinScreen';
import { useInviteClaims } from './useInviteClaims';

const SpacedAlert = styled(Alert)(({ theme }) => ({ marginTop: theme.spacing(2) }));

/** Asks the new member for the details that the organisation keeps. */
export function JoinOrganizationUpdatePage({ match }: ScreenProps<{ token: string }>) {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const dispatch = useAppDispatch();
  const { recipient, organizationName } = useInviteClaims(match.params.token);

  const patientId = Reference.getReferenceId(recipient);
  // `_revinclude` brings the observations about the patient along in the same reply. They arrive
  // as `related` and are passed to `useUpdateProfile` below.
  const search = useResourceQuery(patientSearchResource, {
    fetchPolicy: 'no-cache',
    skip: !patientId,
    variables: { qs: { _id: patientId, _revinclude: ['Observation:subject'] } },
  });
  // Both forms are needed: `useUpdateProfile` takes the raw resource, while the `Patient` wrapper
  // serves to read the names, the email and the organisation. Both are undefined until the search
  // has a result.
  const rawPatient = firstSearchResult(search.data);
  const patient = rawPatient && new Patient(rawPatient);

  const organizationId = Reference.getReferenceId(patient?.managingOrganization) ?? '';
  const categories = useResourceQuery(OrganizationCategoriesResource, {
    fetchPolicy: 'no-cache',
    skip: !organizationId,
    variables: { id: organizationId },
  });
  const registration = useAppSelector(selectOrganizationRegistrations).find(
    ({ organization }) => Reference.getReferenceId(organization) === organizationId,
  );
  // The name in the token comes first, then the one from the user's stored registration, and last
  // a general word, so the form and the success message have a name to show.
  const orgName =
    organizationName ?? registration?.organization.display ?? formatMessage(messages.organization);

  const profile = useUpdateProfile(
    rawPatient,
    observationsInEffect(search.data?.related),
    dispatch,
  );
  // The failure handler is the second argument of `then`, so it handles only a rejected
  // `updateProfile` and not an error thrown in the success handler. It also turns the rejection
  // into a normal end for the form, which stays mounted with its input while `profile.error`
  // brings up the alert.
  const save: SubmitDetails = (...details) =>
    profile.updateProfile(...details).then(
      () => {
        const text = formatMessage(messages.joinOrganizationSuccess as MessageDescriptor, {
          orgName,
        });
        enqueueSnackbar(text, { variant: 'success' });
        // Replaces the history entry, so that going back does not reopen the form that has just
        // been saved.
        dispatch(replace(`/settings/registrationCodes/${pathSegment(organizationId)}`));
      },
      (error) => appLogger.warn(error, 'The details of the new member were not saved'),
    );

  // Failure is judged by missing data once nothing is loading, so a search that finds no patient
  // counts too. The retry repeats the step that is lacking: the search while there is no patient,
  // otherwise the categories.
  const isLoading = search.loading || categories.loading;
  return (
    <JoinScreen>
      <LoadingStatus loading={isLoading} />
      {!isLoading && !(patient && categories.data) && (
        <LoadFailure
          message={messages.detailsNotLoaded}
          retry={() => void (patient ? categories : search).refetch()}
        />
      )}
      {!isLoading && patient && categories.data && (
        <CompleteDetailsForm
          isEditMode
          orgName={orgName}
          allCategories={groupEnabledCategories(categories.data.results)}
          userCategories={profile.categories}
          firstName={patient.givenName}
          lastName={patient.familyName}
          email={patient.email}
          occupation={profile.occupationValue}
          loading={profile.loading}
          next={save}
        />
      )}
      {profile.error && (
        <SpacedAlert
          ref={revealFailure}
          tabIndex={-1}
          severity="error"
          message={messages.detailsNotSaved}
        />
      )}
    </JoinScreen>
  );
}

export default JoinOrganizationUpdatePage;
