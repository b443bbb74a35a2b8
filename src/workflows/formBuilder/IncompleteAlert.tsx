import { use } from 'react';
import { useFieldErrors } from '@/core/forms';
import { DismissibleAlert } from '@/ui';
import { FormBuilderContext } from './formBuilderContext';
import { incompleteMessage } from './formBuilderMessages';

/** Tells beside the button why the form was not sent, for as long as that holds. */
export function IncompleteAlert() {
  const { wasRefused } = use(FormBuilderContext);
  return wasRefused ? <WhileIncomplete /> : null;
}

function WhileIncomplete() {
  const isIncomplete = useFieldErrors('').length > 0;
  return isIncomplete && <DismissibleAlert severity="error" message={incompleteMessage} />;
}
