/*
 * Wraps the fields of one resource in a local form with an error notice and buttons.
 * `ResourceFormShell` sets up the form and remembers whether a submit has failed; `FormBody` runs
 * inside it and works on its store. On unmounting, the body hands the current value to `onClose`,
 * so that a caller can keep it and pass it back as `draft`.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import {
  flushPendingChanges,
  formActions,
  LocalForm,
  useFieldErrors,
  useFormScope,
} from '@/core/forms';
import { Alert, appCommonMessages, FormButtonBar } from '@/ui';
import { selectionModalMessages } from './selectionModalMessages';

export type ResourceFieldsProps<Value> = {
  showValidation: boolean;
  /** Replaces the whole value of the form. */
  resetForm: (value: Value) => void;
};

type Props<Value> = {
  model: string;
  initialValue: Value;
  /** Replaces `initialValue` if the form was closed before it was saved. */
  draft?: Value;
  /**
   * Gets the form's value at unmounting, whatever the reason for it, so a call does not mean that
   * the user cancelled.
   */
  onClose: (value: Value) => void;
  FormComponent: ComponentType<ResourceFieldsProps<Value>>;
  submitting?: boolean;
  onSubmit: (value: Value) => void;
  onCancel: () => void;
};

/** The form of one resource. It keeps its own state, and never submits the form around it. */
export function ResourceFormShell<Value>(props: Props<Value>) {
  // The default applies only if `draft` is undefined, so an empty draft object still wins over
  // `initialValue`.
  const { model, initialValue, draft = initialValue, onSubmit, ...body } = props;
  // Turns true at the first failed submit and stays so while the form is mounted. Until then the
  // user can fill in the fields without seeing errors.
  const [showValidation, setShowValidation] = useState(false);
  return (
    <LocalForm
      name={model}
      initialValue={draft}
      onSubmit={(value) => onSubmit(value as Value)}
      onSubmitFailed={() => setShowValidation(true)}
    >
      <FormBody {...body} showValidation={showValidation} />
    </LocalForm>
  );
}

type BodyProps<Value> = Pick<
  Props<Value>,
  'FormComponent' | 'submitting' | 'onCancel' | 'onClose'
> & {
  showValidation: boolean;
};

/**
 * A component of its own because `useFormScope` must be called below `LocalForm` to get this
 * form's store and not that of the form around it.
 */
function FormBody<Value>({
  FormComponent,
  showValidation,
  submitting,
  onCancel,
  onClose,
}: BodyProps<Value>) {
  const { store, base, submit } = useFormScope();
  // The flush has to come first, or the value read from the store could lack input that is still
  // pending. As an effect event, this calls the `onClose` of the latest render, not that of the
  // first.
  const close = useEffectEvent(() => {
    flushPendingChanges();
    onClose(store.valueAt(base) as Value);
  });
  // The empty dependency list makes the cleanup run at unmounting and not between renders.
  useEffect(() => () => close(), []);
  // Read on each render, so the notice goes away once the errors are corrected, although
  // `showValidation` stays true.
  const hasErrors = useFieldErrors(base).length > 0;
  return (
    <>
      <FormComponent
        showValidation={showValidation}
        resetForm={(value) => store.dispatch(formActions.change(base, value))}
      />
      {showValidation && hasErrors && (
        <Alert severity="error" message={selectionModalMessages.incomplete} />
      )}
      <FormButtonBar
        type="button"
        showCancel
        onCancel={onCancel}
        confirmText={appCommonMessages[submitting ? 'saving' : 'save']}
        submitting={submitting}
        onSubmit={submit}
      />
    </>
  );
}
