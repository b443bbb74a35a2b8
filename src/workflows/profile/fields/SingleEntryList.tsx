import type { ComponentType } from 'react';
import { type FieldPath, joinPath } from '@/core/forms';
import { FormInput, nextInputId } from '@/inputs';
import { subvalidators } from '@/questionnaire/validators';
import type { Entries } from '../model/entries';
import type { FieldProps } from './fieldProps';
import { useValueOrEmpty } from './useValueOrEmpty';

export type EntryProps = FieldProps & { model: FieldPath };

type Props = EntryProps & {
  Input?: ComponentType<EntryProps>;
  inputProps?: object;
  buildEmptyAnswer?: () => unknown;
  /** If the form has no list yet, creates an empty list and shows no input. */
  skipBuildIfEmpty?: boolean;
};

const PlainEntry = ({ type = 'string', ...input }: EntryProps) => (
  <FormInput type={type} {...input} />
);

/** Renders an input for the first entry of a list. The other entries stay unchanged. */
export function SingleEntryList(props: Props) {
  const {
    model,
    Input = PlainEntry,
    inputProps,
    buildEmptyAnswer,
    skipBuildIfEmpty,
    validators,
    ...input
  } = props;
  const entries = useValueOrEmpty<Entries<unknown>>(model, () => {
    const id = nextInputId();
    return skipBuildIfEmpty ? {} : { [id]: { id, value: buildEmptyAnswer?.() } };
  });
  const [id] = Object.keys(entries ?? {});
  return (
    <div className={`repeatable ${model}`}>
      {id && (
        <Input
          key={id}
          model={joinPath(model, id, 'value')}
          validators={subvalidators(validators, 'unwrap_repeating_only') ?? undefined}
          {...inputProps}
          {...input}
        />
      )}
    </div>
  );
}
