import { type ComponentType, useState } from 'react';

type Handling = {
  /** True once the person tried to send what was not complete. */
  showValidation: boolean;
  onSubmitFailed: () => void;
};

/** Makes a form show its errors from the first failed attempt to send it. */
export function withSubmitFailedHandling<Props extends object>(
  FormComponent: ComponentType<Props & Handling>,
) {
  return function HandledForm(props: Props) {
    const [showValidation, setShowValidation] = useState(false);
    return (
      <FormComponent
        {...props}
        showValidation={showValidation}
        onSubmitFailed={() => setShowValidation(true)}
      />
    );
  };
}
