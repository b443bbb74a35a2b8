import { type ReactNode, useMemo } from 'react';
import type { FieldPath } from '@/core/forms';
import { useAppSelector } from '@/core/store';
import { ResponseContext } from '@/inputs';
import { selectQuestionnaire, selectSubject } from '../slice/qnrSelectors';

/**
 * Provides the subject and the pages to the inputs through a context, because the inputs belong to
 * a lower layer, which cannot read the `qnr` slice.
 */
export function ResponseProvider({ form, children }: { form: FieldPath; children: ReactNode }) {
  const subject = useAppSelector(selectSubject(form));
  const pages = useAppSelector(selectQuestionnaire(form))?.groups;
  const response = useMemo(() => ({ subject, pages }), [subject, pages]);
  return <ResponseContext value={response}>{children}</ResponseContext>;
}
