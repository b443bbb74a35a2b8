import { type ReactNode, useEffect } from 'react';
import { formActions, useFieldValue, useFormScope, useResolvedModel } from '@/core/forms';
import { appCommonMessages, Button, Label } from '@/ui';
import { FieldRow } from './FieldRow';
import { repeatableMessages } from './formBuilderMessages';
import type { FormQuestion } from './formQuestion';

type Props = Pick<FormQuestion, 'name' | 'label'> & {
  /** Renders the questions of one entry. `entry` is the path of that entry in the form. */
  children: (entry: string) => ReactNode;
};

const empty: readonly unknown[] = [{}];

/** A group that is answered as often as the person likes. */
export function RepeatableFormGroup({ name, label, children }: Props) {
  const { store } = useFormScope();
  const path = useResolvedModel(`.${name}`);
  const entries = useFieldValue<readonly unknown[]>(`.${name}`);
  const write = (changed: readonly unknown[]) => store.dispatch(formActions.change(path, changed));

  const isMissing = !entries;
  useEffect(() => {
    if (isMissing) store.dispatch(formActions.change(path, empty, { silent: true }));
  }, [isMissing, store, path]);
  if (!entries) return null;

  return (
    <>
      <Label text={label} />
      {entries.map((_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id.
        <FieldRow key={place}>
          {children(`${name}.${place}`)}
          <Button.Secondary
            text={appCommonMessages.remove}
            onClick={() => write(entries.filter((_, other) => other !== place))}
          />
        </FieldRow>
      ))}
      <Button.Secondary
        text={repeatableMessages.addAnother}
        onClick={() => write([...entries, {}])}
      />
    </>
  );
}
