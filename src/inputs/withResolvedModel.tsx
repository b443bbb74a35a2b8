import type { ComponentType } from 'react';
import { type FieldPath, useResolvedModel } from '@/core/forms';

/** Gives an input the absolute path of its answer, which the same relative path would bind. */
export function withResolvedModel<Props extends { resolvedModel: FieldPath }>(
  Input: ComponentType<Props>,
) {
  return function ResolvedInput(props: Omit<Props, 'resolvedModel'> & { model: FieldPath }) {
    const resolvedModel = useResolvedModel(props.model);
    return <Input {...(props as unknown as Props)} resolvedModel={resolvedModel} />;
  };
}
