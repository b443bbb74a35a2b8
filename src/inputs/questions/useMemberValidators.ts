import { useMemo } from 'react';
import { useFieldErrors, type Validators } from '@/core/forms';
import { subvalidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';

/**
 * Returns a function that gives the validators for one member of a composite answer. A validator
 * such as "required once the answer is begun" needs the whole answer, so while it fails, the
 * members get the validator of the same name from `typeRules` instead.
 */
export function useMemberValidators({ model, validators }: InputProps, typeRules: Validators) {
  const failing = useFieldErrors(model, { withInner: false }).join();
  const rules = useMemo(() => {
    const broken = Object.entries(typeRules).filter(([key]) => failing.split(',').includes(key));
    return { ...validators, ...Object.fromEntries(broken) };
  }, [validators, typeRules, failing]);
  return (field: string) => subvalidators(rules, field) ?? undefined;
}
