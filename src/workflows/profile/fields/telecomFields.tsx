/*
 * Renders the email and phone of the first entry in a telecom list. `TelecomSection` passes its
 * props through `SingleEntryList` to `TelecomEntry`, which divides them between the two fields. An
 * entry holds both parts, even if `phoneOnly` or `emailOnly` hides one.
 */
import { useEffect, useMemo } from 'react';
import { useIntl } from 'react-intl';
import { Fieldset, formActions, joinPath, useFormScope, useResolvedModel } from '@/core/forms';
import { LabelledQuestionInput, telecomInputMessages } from '@/inputs';
import type { PhoneAnswer } from '@/questionnaire/answers';
import type { TelecomValue } from '../model/telecom';
import { fieldMessages } from '../profileMessages';
import type { FieldProps } from './fieldProps';
import { type EntryProps, SingleEntryList } from './SingleEntryList';

type EmailProps = { defaultEmail?: string };

/**
 * Drops `validators`, so none from the caller reach the email input.
 */
export function ContactEmailField({
  model,
  defaultEmail,
  validators: _ofEntry,
  ...input
}: EntryProps & EmailProps) {
  const { store } = useFormScope();
  // The email's text lies one level down, in `value`, whereas the phone field edits the whole
  // phone object.
  const path = joinPath(useResolvedModel(model), 'value');
  const sample = useIntl().formatMessage(fieldMessages.emailPlaceholder);
  // Runs on mount and when the path or the default changes, and writes over the value present
  // then. An empty default writes nothing.
  useEffect(() => {
    if (defaultEmail) store.dispatch(formActions.change(path, defaultEmail, { silent: true }));
  }, [store, path, defaultEmail]);
  return (
    <LabelledQuestionInput
      type="email"
      model={path}
      text={telecomInputMessages.email}
      autoComplete="off"
      placeholder={input.disabled ? '' : sample}
      required
      {...input}
    />
  );
}

export function ContactPhoneField(input: EntryProps) {
  return (
    <LabelledQuestionInput
      type="phone"
      text={telecomInputMessages.phoneNumber}
      showOptionalLabel
      {...input}
    />
  );
}

type TelecomProps = {
  emailProps?: FieldProps & EmailProps;
  phoneProps?: FieldProps;
  phoneOnly?: boolean;
  emailOnly?: boolean;
};

export function TelecomEntry(props: EntryProps & TelecomProps) {
  const { model, emailProps, phoneProps, phoneOnly, emailOnly, validators, ...input } = props;
  const ownValidators = phoneProps?.validators;
  // On the same key, the phone's own validator replaces the entry's. The result is passed after
  // `phoneProps`, which would otherwise put back the unmerged set.
  const phoneValidators = useMemo(
    () => ({ ...validators, ...ownValidators }),
    [validators, ownValidators],
  );
  return (
    <Fieldset model={model}>
      {!phoneOnly && <ContactEmailField model=".email" {...input} {...emailProps} />}
      {!emailOnly && (
        <ContactPhoneField model=".phone" {...input} {...phoneProps} validators={phoneValidators} />
      )}
    </Fieldset>
  );
}

/**
 * `rank` comes after the default phone, so it wins over a rank in there.
 */
export function emptyTelecomEntry({ defaultValue, rank }: FieldProps = {}): TelecomValue {
  return { email: {}, phone: { ...(defaultValue as PhoneAnswer | undefined), rank } };
}

export function TelecomSection(props: FieldProps & TelecomProps) {
  return (
    <SingleEntryList
      model=".telecom"
      Input={TelecomEntry}
      buildEmptyAnswer={() => emptyTelecomEntry(props.phoneProps)}
      {...props}
    />
  );
}
