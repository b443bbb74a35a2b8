/*
 * Lets a member edit the details that an organisation keeps about them. The inner form turns the
 * search result into initial values, useUpdateProfile does the saving, and CompleteDetailsForm
 * handles input and checks. A successful save runs onSaved and then closes the dialog, while a
 * failure leaves it open.
 */
import type { ResourceSearchResult } from '@/core/query';
import { useAppDispatch } from '@/core/store';
import { Patient, type RawPatient, type RawResource } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { firstSearchResult } from '../remoteData';
import { settingsMessages } from '../settingsMessages';
import { TitledDialog } from '../widgets';
import { CompleteDetailsForm, type SubmitDetails } from './CompleteDetailsForm';
import type { GroupedCategories } from './categories';
import { observationsInEffect } from './categoryObservations';
import { RequestFailure } from './RequestFailure';
import { useUpdateProfile } from './useUpdateProfile';

type FormProps = {
  /** Name of the organisation. */
  name: string;
  groupedCategories?: GroupedCategories;
  /** The Patient that the organisation keeps for the user, with its Observations. */
  patientData: ResourceSearchResult<RawPatient, RawResource>;
  /** Awaited after a successful save, before the dialog closes. */
  onSaved?: () => unknown;
  onClose: () => void;
};

function EditProfileForm({ name, groupedCategories, patientData, onSaved, onClose }: FormProps) {
  // May be undefined if the search found no Patient; the name and e-mail fields then start empty.
  const rawPatient = firstSearchResult(patientData);
  const patient = rawPatient && new Patient(rawPatient);
  const { categories, occupationValue, updateProfile, loading, error } = useUpdateProfile(
    rawPatient,
    observationsInEffect(patientData.related),
    useAppDispatch(),
  );

  // A missing onSaved is skipped, as then ignores undefined. A rejection from updateProfile or
  // onSaved is logged and onClose is not called, so the user can try again.
  const save: SubmitDetails = (...details) =>
    updateProfile(...details)
      .then(onSaved)
      .then(onClose, (failure) => appLogger.warn(failure, 'The profile was not saved'));

  // The failure is shown above the form, which stays mounted and so keeps what the user typed.
  return (
    <>
      {error && <RequestFailure error={error} />}
      <CompleteDetailsForm
        isEditMode
        orgName={name}
        allCategories={groupedCategories}
        userCategories={categories}
        firstName={patient?.givenName}
        lastName={patient?.familyName}
        email={patient?.email}
        occupation={occupationValue}
        loading={loading}
        next={save}
      />
    </>
  );
}

/**
 * Only open is split off for the dialog; the remaining props go to the form as they are.
 */
export function EditProfileDialog({ open, ...form }: FormProps & { open: boolean }) {
  return (
    <TitledDialog
      ariaId="update-details-modal"
      title={settingsMessages.completeDetailsModalTitle}
      responsiveFullScreen="xs"
      dontCenterInFullScreen
      fullWidth
      open={open}
      onBack={form.onClose}
      onClose={form.onClose}
    >
      <EditProfileForm {...form} />
    </TitledDialog>
  );
}

/**
 * React.lazy takes a module's default export, so this allows the dialog to be loaded on demand.
 */
export default EditProfileDialog;
