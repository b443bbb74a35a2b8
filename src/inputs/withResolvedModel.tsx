import type { ComponentType } from 'react';
import { type FieldPath, useResolvedModel } from '@/core/forms';

/** Resolves the relative path `model` and passes it to the input as `resolvedModel`. */
export function withResolvedModel<Props extends { resolvedModel: FieldPath }>(
  Input: ComponentType<Props>,
) {
  return function ResolvedInput(props: Omit<Props, 'resolvedModel'> & { model: FieldPath }) {
    const resolvedModel = useResolvedModel(props.model);
    return <Input {...(props as unknown as Props)} resolvedModel={resolvedModel} />;
  };
}
