import { use } from 'react';
import { useFieldErrors } from '@/core/forms';
import { DismissibleAlert } from '@/ui';
import { FormBuilderContext } from './formBuilderContext';
import { incompleteMessage } from './formBuilderMessages';

/** After a failed submit, shows an alert until no answer is missing or invalid any more. */
export function IncompleteAlert() {
  const { wasRefused } = use(FormBuilderContext);
  return wasRefused ? <WhileIncomplete /> : null;
}

function WhileIncomplete() {
  const isIncomplete = useFieldErrors('').length > 0;
  return isIncomplete && <DismissibleAlert severity="error" message={incompleteMessage} />;
}
