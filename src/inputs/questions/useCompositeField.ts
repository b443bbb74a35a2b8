import { useField, useFormScope, useResolvedModel } from '@/core/forms';
import type { InputProps } from '../inputProps';

/**
 * Registers the validators of a composite answer at its own path. Returns the answer and the props
 * that every member gets.
 */
export function useCompositeField<Value>(props: InputProps) {
  const { model, validators, onChange, disabled, debounce, showValidation } = props;
  const { store } = useFormScope();
  const resolvedModel = useResolvedModel(model);
  const { value } = useField<Value>(model, { validators });
  const member = {
    resolvedModel,
    disabled,
    debounce,
    showValidation,
    onChange: () => onChange?.(store.valueAt(resolvedModel)),
  };
  return { value, member };
}

export type MemberProps = ReturnType<typeof useCompositeField>['member'];
