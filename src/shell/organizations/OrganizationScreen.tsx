/*
 * Renders the page of one organisation, whose id comes from the route: the member's name, email
 * and chosen categories, with menu entries to edit them or to leave. `useOrganization` combines
 * the stored registration with two server queries, and the screen turns its result into the list
 * that `ProfileItems` shows. The categories shown come from the stored registration, while the
 * fetched Patient supplies the name, the email and the joining date. A single state value holds
 * the open dialog, so editing and leaving exclude each other. Saving an edit fetches the data
 * again, and leaving goes back to the list of registrations.
 */
import { ListItemIcon, MenuItem } from '@mui/material';
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { selectUserProfile } from '@/core/appState';
import { patientSearchResource, useResourceQuery } from '@/core/query';
import { LazyComponent, type ScreenProps } from '@/core/routing';
import { selectIsAuthenticated } from '@/core/session';
import { push, useAppDispatch, useAppSelector } from '@/core/store';
import { Patient, Reference } from '@/fhir';
import {
  makeSelectFeatureFlag,
  selectOrganizationRegistrations,
  selectOrganizationWindows,
} from '@/state';
import {
  BodyText,
  Container,
  glyphs,
  Heading1,
  Heading2,
  InheritColourIcon,
  LoadingStatus,
  SmallText,
} from '@/ui';
import { Screen } from '../frame';
import { getOrganizationExpiryHours } from '../organizationExpiry';
import { firstSearchResult, useRestoreOnOpen } from '../remoteData';
import { riskStatusExpiryMessages } from '../riskStatusExpiryMessages';
import { settingsMessages } from '../settingsMessages';
import { LoadFailure } from '../widgets';
import { groupEnabledCategories, OrganizationCategoriesResource } from './categories';
import {
  categoryProfileItems,
  observationsInEffect,
  type ProfileItem,
} from './categoryObservations';
import { OrganizationHeaderBar } from './OrganizationHeaderBar';
import { organizationScreenMessages } from './organizationScreenMessages';

/**
 * Both loaders stand outside the component, so `LazyComponent` gets the same function on each
 * render.
 */
const loadEditDialog = () => import('./EditProfileDialog');
const loadLeaveDialog = () => import('./RegistrationCodeDialog');

const Main = Container.Basic.withComponent('main');

const StyledBox = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  marginBlock: '0.75em',
  borderBottom: `1px solid ${theme.palette.gray.light}`,
}));

const Items = styled('dl')(({ theme }) => ({
  margin: 0,
  overflowWrap: 'anywhere',
  '& dt': { marginTop: theme.spacing(1.5), color: theme.palette.text.secondary },
  '& dd': { margin: 0 },
}));

/**
 * Puts name and email before the categories. Titles serve as React keys, as do the details within
 * one title, so they need to be distinct.
 */
function ProfileItems({ patient, categories }: { patient?: Patient; categories: ProfileItem[] }) {
  const { formatMessage } = useIntl();
  // `join` treats a missing part as empty text: without a given name, " Roy" is trimmed to "Roy".
  // With neither part the name is empty, and the filter below removes it.
  const name = [patient?.givenName, patient?.familyName].join(' ').trim();
  // An item stays only if its first detail is neither undefined nor empty, so a Patient without an
  // email gets no empty row.
  const items = [
    { title: formatMessage(organizationScreenMessages.name), details: [name] },
    { title: formatMessage(settingsMessages.email), details: [patient?.email] },
    ...categories,
  ].filter(({ details }) => details[0]);

  return (
    <Items>
      {items.map(({ title, details }) => (
        <div key={title}>
          <dt>{title}</dt>
          {details.map((detail) => (
            <dd key={detail}>{detail}</dd>
          ))}
        </div>
      ))}
    </Items>
  );
}

/**
 * Returns the user's stored registration with an organisation. Loads the registered Patient and the
 * organisation's categories from the server. Without a stored registration, which may be on the
 * server only, it depends on the restore of the user's data.
 */
function useOrganization(id: string) {
  const { status, restore } = useRestoreOnOpen();
  const registration = useAppSelector(selectOrganizationRegistrations).find(
    ({ organization }) => Reference.getReferenceId(organization) === id,
  );
  // Undefined without a registration, and then the patient search below is skipped.
  const patientId = Reference.getReferenceId(registration?.patient);
  const categories = useResourceQuery(OrganizationCategoriesResource, {
    fetchPolicy: 'network-only',
    variables: { id },
  });
  // `_revinclude` asks for the Observations about this Patient in the same reply. The screen takes
  // only the Patient from it and passes the whole reply on to the edit dialog.
  const patients = useResourceQuery(patientSearchResource, {
    fetchPolicy: 'network-only',
    variables: { qs: { _id: patientId, _revinclude: 'Observation:subject' } },
    skip: !patientId,
  });
  const results = categories.data?.results;
  // What to wait for besides the categories depends on the registration: the patient search if
  // there is one, otherwise the restore, since the search is skipped then.
  const loading = categories.loading || (registration ? patients.loading : status === 'running');
  // Also true while the patient search is still running, which is why `hasFailed` below requires
  // that loading has ended.
  const isMissing = registration ? !patients.data : status === 'failed';

  return {
    registration,
    patientData: registration && patients.data,
    groups: results && groupEnabledCategories(results),
    loading,
    error: categories.error ?? patients.error,
    hasFailed: !loading && (isMissing || !results),
    // Repeats the categories query together with the step that can supply what is missing: the
    // patient search for a known registration, otherwise the restore.
    refetch: () =>
      Promise.all([categories.refetch(), registration ? patients.refetch() : restore()]),
  };
}

export function OrganizationScreen({ match }: ScreenProps<{ id: string }>) {
  const { id } = match.params;
  const { formatDate } = useIntl();
  const dispatch = useAppDispatch();
  // React calls a function given to `useState` once, as an initialiser. The state is therefore the
  // selector that `selectIsAuthenticated` returns, and it stays the same on later renders.
  const [selectIsSignedIn] = useState(selectIsAuthenticated);
  const isSignedIn = useAppSelector(selectIsSignedIn);
  // The hook has to stand left of `&&`. In the reverse order it would be skipped for a signed-out
  // user, and the number of hook calls would change between renders.
  const canEdit = useAppSelector(makeSelectFeatureFlag('updateProfile')) && isSignedIn;
  const reference = `Organization/${id}`;
  const storedWindows = useAppSelector(selectOrganizationWindows);
  // The separately stored windows count only if the profile has no `organizationPreferences`, that
  // is, if the value is undefined.
  const { organizationPreferences = storedWindows } = useAppSelector(selectUserProfile());
  const orgExpiryWindow = getOrganizationExpiryHours({ organizationPreferences }, reference);
  const { registration, patientData, groups, loading, error, hasFailed, refetch } =
    useOrganization(id);
  // Undefined means that no dialog is open.
  const [openDialog, setOpenDialog] = useState<'edit' | 'leave'>();
  const closeDialog = () => setOpenDialog(undefined);
  const returnToList = () => dispatch(push('/settings/registrationCodes'));

  // Empty without a registration. The headings then fall back to the settings title, and the
  // paragraph on the risk status is left out.
  const orgName = registration?.organization.display ?? '';
  const rawPatient = firstSearchResult(patientData);
  const patient = rawPatient && new Patient(rawPatient);
  // Until the categories have loaded there are no groups, so the list holds at most name and
  // email.
  const chosen = categoryProfileItems(
    observationsInEffect(registration?.observations),
    groups ?? {},
  );
  // Stays falsy for a Patient without a creation date, and the line about joining is left out.
  const date =
    patient?.created &&
    formatDate(patient.created, { year: 'numeric', month: 'long', day: '2-digit' });

  // `LoadingStatus` gets the error only if `hasFailed` is false, because `LoadFailure` reports the
  // other case and offers a retry. The edit entry stays disabled until `patientData` is there,
  // since the edit dialog is not rendered without it.
  return (
    <Screen
      title={settingsMessages.registrationCodesSettingsTitle}
      documentTitle={orgName || undefined}
    >
      <LoadingStatus name="organization" loading={loading} error={hasFailed ? undefined : error} />
      <OrganizationHeaderBar title={orgName}>
        {canEdit && (
          <MenuItem disabled={!patientData} onClick={() => setOpenDialog('edit')}>
            <ListItemIcon>
              <InheritColourIcon icon={glyphs.pencil} />
            </ListItemIcon>
            <FormattedMessage {...organizationScreenMessages.editProfile} />
          </MenuItem>
        )}
        <MenuItem onClick={() => setOpenDialog('leave')}>
          <ListItemIcon>
            <InheritColourIcon icon={glyphs.signOut} />
          </ListItemIcon>
          <FormattedMessage {...organizationScreenMessages.leave} />
        </MenuItem>
      </OrganizationHeaderBar>
      <Main>
        <Heading1 text={orgName || settingsMessages.registrationCodesSettingsTitle} />
        {date && (
          <SmallText light text={{ ...organizationScreenMessages.joined, values: { date } }} />
        )}
        <StyledBox>
          <Heading2 text={organizationScreenMessages.yourProfile} />
        </StyledBox>
        <ProfileItems patient={patient} categories={Object.values(chosen)} />
        {hasFailed && (
          <LoadFailure message={organizationScreenMessages.profileFailed} retry={refetch} />
        )}
        <StyledBox>
          <Heading2 text={riskStatusExpiryMessages.covidRiskStatus} />
        </StyledBox>
        {orgName && (
          <BodyText
            text={{
              ...riskStatusExpiryMessages.trelVoRiskStatusExpiryOrgPreference,
              values: { orgName, orgExpiryWindow },
            }}
          />
        )}
      </Main>
      {/* Not while the profile is edited: the page reloads if the code of this dialog is missing. */}
      {openDialog !== 'edit' && (
        <LazyComponent
          loadComponent={loadLeaveDialog}
          hideLoading
          open={openDialog === 'leave'}
          // Without a registration, as after leaving the organisation, the page has nothing to show.
          onClose={registration ? closeDialog : returnToList}
          leaveOrganization={{ reference }}
          onLeftOrganization={returnToList}
        />
      )}
      {canEdit && patientData && (
        <LazyComponent
          loadComponent={loadEditDialog}
          hideLoading
          open={openDialog === 'edit'}
          onClose={closeDialog}
          onSaved={refetch}
          name={orgName}
          groupedCategories={groups}
          patientData={patientData}
        />
      )}
    </Screen>
  );
}

export default OrganizationScreen;
