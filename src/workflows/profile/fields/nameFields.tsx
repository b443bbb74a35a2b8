/*
 * Renders the names of a person and of a partner, showing an input for the first entry of each
 * list. `HumanNameSection` finds that entry through `SingleEntryList` and passes it to
 * `HumanNameInput`, which lays out prefix, given names and family name. `PartnerSection` adds one
 * more level: the first contact holds a name list of its own, shown by another `HumanNameSection`.
 * Props travel down through spreads in which the later value wins, so their order decides which
 * default a caller can replace.
 */
import { useEffect, useMemo } from 'react';
import {
  Fieldset,
  formActions,
  joinPath,
  useFieldValue,
  useFormScope,
  useResolvedModel,
} from '@/core/forms';
import { type InputOption, LabelledQuestionInput } from '@/inputs';
import { typeValidators } from '@/questionnaire/validators';
import { RepeatableQuestion } from '@/questionnaireScreens';
import type { PartnerValue } from '../model/modelFields';
import { emptyHumanName, namesFromFhir } from '../model/names';
import { humanNameMessages as messages } from '../profileMessages';
import type { FieldProps } from './fieldProps';
import { type EntryProps, SingleEntryList } from './SingleEntryList';

type Text = FieldProps['text'];

type NameProps = {
  prefixOptions?: readonly InputOption[];
  firstNameText?: Text;
  firstNameHelpText?: Text;
  /**
   * Applies to each input of the given list, so it limits the middle name as well.
   */
  firstNameMaxLength?: number;
  middleNameText?: Text;
  showMiddleNameOptionalLabel?: boolean;
  lastNameText?: Text;
  lastNameHelpText?: Text;
  lastNameMaxLength?: number;
};

/**
 * Drops the link id of the surrounding list, which would give several inputs the same element id.
 */
function NamePart({ limit, linkId: _ofList, ...input }: EntryProps & { limit?: number }) {
  // The validators are rebuilt only when the limit changes. Without a limit, or with 0, there is
  // no length check.
  const validators = useMemo(
    () => (limit ? { maxLength: typeValidators.stringMaxLengthValidator(limit) } : undefined),
    [limit],
  );
  // `validators` and `messages` come after the spread, so they replace any that were passed in.
  // The error text gets the limit as its value `l`.
  return (
    <LabelledQuestionInput
      type="string"
      {...input}
      validators={validators}
      messages={{ maxLength: { ...messages.maxLength, values: { l: limit } } }}
    />
  );
}

export function HumanNameInput(props: EntryProps & NameProps) {
  const {
    model,
    prefixOptions,
    firstNameText = messages.givenNames,
    firstNameHelpText,
    firstNameMaxLength,
    middleNameText = messages.middleName,
    showMiddleNameOptionalLabel,
    lastNameText = messages.lastName,
    lastNameHelpText,
    lastNameMaxLength,
    required,
    ...input
  } = props;
  // With `required` false the field is labelled as optional, and with true it is not. `required`
  // was taken out of `input`, so it reaches the given and family names through this object, but
  // not the prefix or the middle name.
  const presence = { required, showOptionalLabel: !required };
  const givenName = { ...presence, text: firstNameText, helpText: firstNameHelpText };
  const middleName = { text: middleNameText, showOptionalLabel: showMiddleNameOptionalLabel };
  return (
    <Fieldset model={model}>
      {prefixOptions && (
        <LabelledQuestionInput
          {...input}
          type="choice"
          model=".prefix"
          text={messages.prefix}
          options={prefixOptions}
          selectOnlyValue
        />
      )}
      <RepeatableQuestion
        {...input}
        type="string"
        model=".given"
        Input={NamePart}
        inputProps={{ limit: firstNameMaxLength }}
        inputPropsIndex={(index) => (index === 1 ? middleName : givenName)}
        showControls={false}
        plain
        skipBuildIfEmpty
      />
      <NamePart
        {...input}
        {...presence}
        model=".family"
        text={lastNameText}
        helpText={lastNameHelpText}
        limit={lastNameMaxLength}
      />
    </Fieldset>
  );
}

/**
 * `showInitialMiddleName` matters only when an empty name is created. A name that is already in
 * the form keeps its own number of given names.
 */
type SectionProps = FieldProps & NameProps & { showInitialMiddleName?: boolean };

/** If `config.use` is set, such as "official", it becomes the FHIR `use` of the name. */
export function HumanNameSection({
  model = '.name',
  showInitialMiddleName = false,
  config,
  ...input
}: SectionProps) {
  const { store } = useFormScope();
  const path = useResolvedModel(model);
  // The same pick as in `SingleEntryList`, so the entry that gets the `use` is the one on screen.
  const [firstId] = Object.keys(useFieldValue<object>(model) ?? {});
  const use = config?.use;
  // In an empty form there is no `firstId` on the first render, so nothing is written. Once
  // `SingleEntryList` has created the entry, `firstId` changes and the effect runs again. The
  // change is silent, so it doesn't mark the form as edited.
  useEffect(() => {
    if (use && firstId)
      store.dispatch(
        formActions.change(joinPath(path, firstId, 'value', 'use'), use, { silent: true }),
      );
  }, [store, path, firstId, use]);
  // `SingleEntryList` spreads the caller's props after `inputProps`, so these two are only
  // defaults. That is how `PartnerEntry` makes its names optional with `required={false}`.
  return (
    <SingleEntryList
      model={model}
      Input={HumanNameInput}
      inputProps={{ required: true, showMiddleNameOptionalLabel: true }}
      buildEmptyAnswer={() => emptyHumanName(showInitialMiddleName)}
      {...input}
    />
  );
}

/**
 * Takes `model` out of the props, so that the name section keeps its default `.name` and resolves
 * it inside this contact.
 */
export function PartnerEntry({ model, ...input }: EntryProps) {
  return (
    <Fieldset model={model}>
      <HumanNameSection
        firstNameText={messages.partnerGivenNames}
        lastNameText={messages.partnerLastName}
        required={false}
        {...input}
      />
    </Fieldset>
  );
}

/**
 * `PartnerSection` uses this only when the form has no value at `.contact`, so a loaded partner is
 * not replaced.
 */
export function emptyPartnerEntry(): PartnerValue {
  return { name: namesFromFhir([], false) };
}

export function PartnerSection(input: FieldProps) {
  return (
    <SingleEntryList
      model=".contact"
      Input={PartnerEntry}
      buildEmptyAnswer={emptyPartnerEntry}
      {...input}
    />
  );
}
