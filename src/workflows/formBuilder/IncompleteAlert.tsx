import { use } from 'react';
import { useFieldErrors } from '@/core/forms';
import { DismissibleAlert } from '@/ui';
import { FormBuilderContext } from './formBuilderContext';
import { incompleteMessage } from './formBuilderMessages';

/** After a failed submit, says that answers are missing or invalid, until none is. */
export function IncompleteAlert() {
  const { wasRefused } = use(FormBuilderContext);
  return wasRefused ? <WhileIncomplete /> : null;
}

function WhileIncomplete() {
  const isIncomplete = useFieldErrors('').length > 0;
  return isIncomplete && <DismissibleAlert severity="error" message={incompleteMessage} />;
}
