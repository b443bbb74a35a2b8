import { use, useState, useSyncExternalStore } from 'react';
import { useFormScope, useResolvedModel } from '@/core/forms';
import { FormBuilderContext } from './formBuilderContext';

/**
 * Whether the person was at the field and left it, or tried to send the form while the field was
 * there.
 */
export function useIsTouched(model: string): boolean {
  const { store } = useFormScope();
  const { refused } = use(FormBuilderContext);
  const [refusedBefore] = useState(refused);
  const path = useResolvedModel(model);
  const field = path.slice(store.model.length + 1);
  const wasLeft = useSyncExternalStore(
    (listener) => store.subscribe(path, listener),
    () => store.read().touched.includes(field),
  );
  return wasLeft || refused !== refusedBefore;
}
