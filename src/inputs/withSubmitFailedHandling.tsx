import { type ComponentType, useState } from 'react';

type Handling = {
  /** True after the first failed attempt to submit the form. */
  showValidation: boolean;
  onSubmitFailed: () => void;
};

/** Makes a form show its errors after the first failed attempt to submit it. */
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
