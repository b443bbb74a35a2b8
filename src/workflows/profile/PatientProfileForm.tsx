import { styled } from '@mui/material/styles';
import { type ReactNode, useId } from 'react';
import { type FieldPath, Form } from '@/core/forms';
import { appCommonMessages, FormButtonBar, type TextOrMessage } from '@/ui';
import { ConsentCheckbox } from './fields/simpleFields';
import type { SectionConfig } from './sectionDefaults';
import { PatientSection, RelatedPersonSection } from './sections';

const Columns = styled('div')(({ theme }) => ({
  display: 'grid',
  columnGap: theme.spacing(4),
  [theme.breakpoints.up('md')]: { gridAutoFlow: 'column', gridAutoColumns: 'minmax(0, 1fr)' },
}));

/** Side by side from the medium breakpoint up; without `right`, the left column fills the row. */
export function TwoColumnLayout({ left, right }: { left: ReactNode; right?: ReactNode }) {
  return (
    <Columns>
      <div>{left}</div>
      {right && <div>{right}</div>}
    </Columns>
  );
}

const PlainFieldset = styled('fieldset')({ minWidth: 0, margin: 0, padding: 0, border: 0 });

const FootNote = styled('p')(({ theme }) => ({
  marginBlock: theme.spacing(2),
  fontStyle: 'italic',
}));

export type PatientProfileFormProps = {
  model: FieldPath;
  onSubmit?: (values: unknown) => void;
  onSubmitFailed?: () => void;
  showValidation?: boolean;
  compact?: boolean;
  /** Labels stand above their inputs, also on wide screens. */
  vertical?: boolean;
  patientConfig?: SectionConfig;
  showCaregiver?: boolean;
  relatedPersonConfig?: SectionConfig;
  /** Patient and caregiver side by side. */
  twoCol?: boolean;
  showConsent?: boolean;
  consentText?: string;
  footNote?: ReactNode;
  showCancel?: boolean;
  onCancel?: () => void;
  confirmText?: TextOrMessage;
  /** Read-only: the only button is "Close", which calls `onCancel`. */
  disabled?: boolean;
};

/** On a phone the first missing answer is usually far above the button. */
function revealFirstError(formId: string): void {
  const error = document.getElementById(formId)?.querySelector('[id$="-errors"]');
  error?.scrollIntoView({ block: 'center' });
  // Focusing the input itself would open the keyboard of a phone.
  error?.closest<HTMLElement>('[tabindex="-1"]')?.focus({ preventScroll: true });
}

/** Edits a person's demographics, and optionally those of a caregiver. */
export function PatientProfileForm(props: PatientProfileFormProps) {
  const {
    model,
    onSubmit,
    onSubmitFailed,
    patientConfig,
    showCaregiver,
    relatedPersonConfig,
    twoCol,
    showConsent,
    consentText,
    footNote,
    showCancel,
    onCancel,
    confirmText,
    disabled,
    ...shared
  } = props;
  const formId = useId();
  const showErrors = () => {
    onSubmitFailed?.();
    requestAnimationFrame(() => revealFirstError(formId));
  };

  const patient = <PatientSection model=".patient" config={patientConfig} {...shared} />;
  const caregiver = showCaregiver && (
    <RelatedPersonSection model=".caregiver" config={relatedPersonConfig} {...shared} />
  );
  return (
    <Form id={formId} model={model} onSubmit={onSubmit} onSubmitFailed={showErrors}>
      {twoCol ? (
        <TwoColumnLayout left={patient} right={caregiver} />
      ) : (
        <PlainFieldset disabled={disabled}>
          {patient}
          {caregiver}
        </PlainFieldset>
      )}
      {showConsent && <ConsentCheckbox consentText={consentText} {...shared} />}
      {footNote && <FootNote>{footNote}</FootNote>}
      {disabled ? (
        <FormButtonBar
          hideConfirm
          showCancel
          cancelText={appCommonMessages.close}
          onCancel={onCancel}
        />
      ) : (
        <FormButtonBar showCancel={showCancel} onCancel={onCancel} confirmText={confirmText} />
      )}
    </Form>
  );
}
