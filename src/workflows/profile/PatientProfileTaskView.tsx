import { styled } from '@mui/material/styles';
import { useLayoutEffect, useRef, useState } from 'react';
import { formActions, selectFormValue } from '@/core/forms';
import { useQueryClient } from '@/core/query';
import { useAppStore, withInjectedReducer } from '@/core/store';
import { type RawPatient, TaskStatus } from '@/fhir';
import { withSubmitFailedHandling } from '@/inputs';
import { SubmitFailedDialog, type TaskViewProps } from '@/questionnaireScreens';
import { Container } from '@/ui';
import { appLogger } from '@/vocabulary';
import { PatientFormModel, type PatientModel } from './model/patientFormModel';
import { PatientProfileForm, type PatientProfileFormProps } from './PatientProfileForm';
import { PROFILE_FORM_MODEL, PROFILE_SLICE, patientProfileReducer } from './patientProfileReducer';

const ProfileForm = withSubmitFailedHandling((props: PatientProfileFormProps) => (
  <PatientProfileForm
    {...props}
    patientConfig={{
      // The title of the contact section is the first heading after the screen's h1, so use an h2.
      contactTitle: { TitleWrapper: 'h2' },
      // By default, the health-card field shows its errors before the first save.
      phn: { showValidation: props.showValidation },
    }}
  />
));

const Column = styled(Container.Basic)(({ theme }) => ({ marginBlock: theme.spacing(2) }));

const patientPath = `${PROFILE_FORM_MODEL}.patient`;

function ProfileTask({ task, updateTask, readDevicePatient, back }: TaskViewProps) {
  const client = useQueryClient();
  const store = useAppStore();
  const reference = task.for?.reference ?? '';
  const [isLoaded, setIsLoaded] = useState(false);
  const [error, setError] = useState<Error>();
  const isSaving = useRef(false);
  /** The Patient before the first try to save it. The next try may take a change back. */
  const unsaved = useRef<RawPatient>(undefined);

  useLayoutEffect(() => {
    const id = reference.split('/')[1];
    // The form keeps what was entered while this view is away, for instance during a new language.
    if (selectFormValue(store.getState(), `${patientPath}.id`) !== id) {
      const patient = client.readResource<RawPatient>(reference) ?? { id };
      store.dispatch(formActions.load(patientPath, PatientFormModel.fromFhir(patient)));
    }
    setIsLoaded(true);
  }, [client, store, reference]);

  async function save(): Promise<void> {
    if (isSaving.current) return;
    isSaving.current = true;
    setError(undefined);
    try {
      const model = selectFormValue(store.getState(), patientPath) as PatientModel;
      const patient = readDevicePatient?.() ?? client.readResource<RawPatient>(reference);
      const id = patient?.id ?? reference.split('/')[1];
      if (!id) throw new Error('The device has no Patient to save the profile in');
      if (unsaved.current?.id !== id) unsaved.current = { resourceType: 'Patient', id, ...patient };
      client.writeResource(PatientFormModel.applyChanges(model, unsaved.current));
      await updateTask({ status: TaskStatus.completed, for: { reference: `Patient/${id}` } });
      back();
    } catch (cause) {
      appLogger.error(cause);
      setError(new Error('The profile could not be saved', { cause }));
      isSaving.current = false;
    }
  }

  return (
    <Column>
      {error && <SubmitFailedDialog error={error} retry={save} />}
      {isLoaded && <ProfileForm model={PROFILE_FORM_MODEL} onSubmit={save} vertical />}
    </Column>
  );
}

/** Edits the task's Patient. The profile stays on the device. */
export const PatientProfileTaskView = withInjectedReducer(
  { key: PROFILE_SLICE, reducer: patientProfileReducer },
  ProfileTask,
);

export default PatientProfileTaskView;
