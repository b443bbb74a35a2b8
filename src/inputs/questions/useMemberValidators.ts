import { useMemo } from 'react';
import { useFieldErrors, type Validators } from '@/core/forms';
import { subvalidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';

/**
 * Returns a function that gives the validators for one member of a composite answer. Some rules,
 * such as "required once the answer is begun", can only be checked on the whole answer. While such
 * a rule fails there, the members also get the validator of the same name from `typeRules`, which
 * shows the error at the member that causes it.
 */
export function useMemberValidators({ model, validators }: InputProps, typeRules: Validators) {
  const failing = useFieldErrors(model, { withInner: false }).join();
  const rules = useMemo(() => {
    const broken = Object.entries(typeRules).filter(([key]) => failing.split(',').includes(key));
    return { ...validators, ...Object.fromEntries(broken) };
  }, [validators, typeRules, failing]);
  return (field: string) => subvalidators(rules, field) ?? undefined;
}
