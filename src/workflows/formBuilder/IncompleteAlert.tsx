import { use, useSyncExternalStore } from 'react';
import { useFormScope } from '@/core/forms';
import { DismissibleAlert } from '@/ui';
import { FormBuilderContext } from './formBuilderContext';
import { incompleteMessage } from './formBuilderMessages';

/** After a refused submit, shows an alert until the fields that were invalid then are valid. */
export function IncompleteAlert() {
  const { refused } = use(FormBuilderContext);
  const { store } = useFormScope();
  const isIncomplete = useSyncExternalStore(
    (listener) => store.subscribeErrors(store.model, listener),
    () => refused.some((path) => store.errorsAt(path, true).length > 0),
  );
  return isIncomplete && <DismissibleAlert severity="error" message={incompleteMessage} />;
}
