import { use, useSyncExternalStore } from 'react';
import { type FieldPath, keysBelow, useFormScope } from '@/core/forms';
import { DismissibleAlert } from '@/ui';
import { FormBuilderContext } from './formBuilderContext';
import { incompleteMessage } from './formBuilderMessages';
import { useEnabledCheck } from './useIsEnabled';

/**
 * After a refused submit, shows an alert until the fields that were invalid then are valid or no
 * longer asked.
 */
export function IncompleteAlert() {
  const { refused } = use(FormBuilderContext);
  const { store } = useFormScope();
  const isEnabled = useEnabledCheck();
  const isInvalid = (path: FieldPath) => {
    const [linkId = ''] = keysBelow(store.model, path) ?? [];
    return isEnabled({ linkId }) && store.errorsAt(path, true).length > 0;
  };
  const isIncomplete = useSyncExternalStore(
    (listener) => store.subscribeErrors(store.model, listener),
    () => refused.some(isInvalid),
  );
  return isIncomplete && <DismissibleAlert severity="error" message={incompleteMessage} />;
}
