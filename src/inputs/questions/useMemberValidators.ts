import { useMemo } from 'react';
import { useFieldErrors, type Validators } from '@/core/forms';
import { subvalidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';

/**
 * Returns the validators of a member, by its field. A rule that applies only once the answer is
 * begun cannot be split by member, so while it fails its plain form in `typeRules` stands in.
 */
export function useMemberValidators({ model, validators }: InputProps, typeRules: Validators) {
  const failing = useFieldErrors(model, { withInner: false }).join();
  const rules = useMemo(() => {
    const broken = Object.entries(typeRules).filter(([key]) => failing.split(',').includes(key));
    return { ...validators, ...Object.fromEntries(broken) };
  }, [validators, typeRules, failing]);
  return (field: string) => subvalidators(rules, field) ?? undefined;
}
