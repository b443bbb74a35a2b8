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
  /** A missing list begins empty, without an entry to fill in. */
  skipBuildIfEmpty?: boolean;
};

const PlainEntry = ({ type = 'string', ...input }: EntryProps) => (
  <FormInput type={type} {...input} />
);

/** Keeps a list in the form and shows its first entry. The others stay as they are. */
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
