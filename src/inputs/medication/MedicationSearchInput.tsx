/*
 * Keeps no answer of its own: each render derives drug, dose and instruction from the value in the
 * props, and edits go straight out through onChange. Typing a name saves it and also starts a
 * search, whose results supply the name options and, once the name equals a listed drug, the dose
 * options. Choosing a drug moves the focus to the dose, and choosing a dose moves it to the
 * instruction. An answer made of free texts is converted first and then handled the same way.
 */
import { type KeyboardEvent, useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import type { MedicationSuggestAnswer } from '@/questionnaire/answers';
import { LoadingNotice } from '../basics/LoadingNotice';
import { NativeField } from '../basics/nativeFields';
import { type DrugOption, DrugSelect } from './DrugSelect';
import { MedicationColumns } from './MedicationColumns';
import { drugPickerMessages as messages } from './medicationMessages';
import {
  type DrugEntry,
  fromDrugEntry,
  fromFreeTexts,
  isFreeText,
  toDrugEntry,
} from './medicationSuggestValue';
import { type DrugResults, useDrugSearch } from './useDrugSearch';

type Props = {
  value?: MedicationSuggestAnswer | null;
  onChange: (value: MedicationSuggestAnswer | null) => void;
  /** Called on Ctrl+Enter, once a drug and a dose are chosen. */
  onSubmit?: (value: MedicationSuggestAnswer) => void;
  clearOnComplete?: boolean;
  onOther: () => void;
  disabled?: boolean;
  errorsId?: string;
};

/**
 * Searches the public drug terminology for a drug and one of its doses. The form gets every change,
 * even a name that was typed but not chosen.
 */
export function MedicationSearchInput(props: Props) {
  const { onChange, onOther, disabled } = props;
  const converted = fromFreeTexts(props.value);
  const value = converted ?? props.value;
  const { results, search } = useDrugSearch();
  // The instruction is split off so that save can carry it over while the rest of the entry is
  // replaced.
  const { instruction = '', ...drug } = toDrugEntry(value);
  const doseField = useRef<HTMLInputElement>(null);
  const instructionField = useRef<HTMLInputElement>(null);

  // Hands the converted answer to the form and searches for the saved name, so that its doses can
  // be listed before the user types. A disabled input does neither, so merely showing an answer
  // does not change it or send a request.
  const start = useEffectEvent(() => {
    if (disabled) return;
    if (converted) onChange(converted);
    search(drug.name);
  });
  // The empty dependency list ties this to mounting. A value that is replaced from outside later
  // does not start a search.
  useEffect(() => start(), []);

  // The instruction survives unless the entry brings its own. Everything else comes from the entry
  // alone, so save({ name }) also removes the dose and its rxcui.
  const save = (entry: DrugEntry) => onChange(fromDrugEntry({ instruction, ...entry }));
  const typeName = (name: string) => {
    // If the user typed the medication as free text, the dose was typed too and stays when the name
    // changes. A dose that was chosen from the search belongs to one drug, so it is removed.
    if (isFreeText(value)) onChange({ ...value, medicationCoding: { display: name } });
    else save({ name });
    search(name);
  };
  const clear = () => {
    save({ name: '' });
    search('');
  };
  // With a coding present, only the instruction is replaced and the drug and dose stay as they
  // are. Without one, an entry with an empty name holds the instruction until a drug follows.
  const typeInstruction = (patientInstruction: string) => {
    if (value?.medicationCoding) onChange({ ...value, patientInstruction });
    else save({ name: '', instruction: patientInstruction });
  };
  const submitOnCtrlEnter = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || !event.ctrlKey) return;
    // Keep the browser from submitting the form around this input.
    event.preventDefault();
    // The rxcui shows that a dose was chosen: the dose options save both together, and save({ name
    // }) leaves both out.
    if (!value || !drug.rxcui) return;
    props.onSubmit?.(value);
    if (props.clearOnComplete) clear();
  };

  // Matches come before spelling suggestions. Choosing a match settles the name, while choosing a
  // suggestion acts like typing it and so searches again.
  const drugOptions: DrugOption[] = [
    ...results.drugs.map(({ name }) => ({
      label: name,
      onChoose: () => {
        save({ name });
        doseField.current?.focus();
      },
    })),
    ...(results.suggestions ?? []).map((name) => ({
      label: name,
      isLink: true,
      onChoose: () => typeName(name),
    })),
  ];
  // The name must equal a listed drug exactly. While it is only partly typed there are no doses to
  // choose from.
  const dosages = results.drugs.find(({ name }) => name === drug.name)?.dosages ?? [];
  const doseOptions = dosages.map((dosage) => ({
    label: dosage.dose,
    // The spread adds the dose together with its rxcui, so the two cannot get out of step.
    onChoose: () => {
      save({ name: drug.name, ...dosage });
      instructionField.current?.focus();
    },
  }));
  const select = { disabled, onOther };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: handles a shortcut of the fields inside.
    <div onKeyDown={submitOnCtrlEnter}>
      <MedicationColumns
        medication={(labelId) => (
          <DrugSelect
            {...select}
            labelId={labelId}
            errorsId={props.errorsId}
            text={drug.name}
            options={drugOptions}
            notice={<SearchNotice {...results} text={drug.name} />}
            onType={typeName}
            onClear={clear}
          />
        )}
        dose={(labelId) => (
          <DrugSelect
            {...select}
            labelId={labelId}
            inputRef={doseField}
            text={drug.dose ?? ''}
            options={doseOptions}
            openOnFocus={!drug.rxcui}
            onClear={() => save({ name: drug.name })}
          />
        )}
        frequency={(labelId) => (
          <NativeField
            ref={instructionField}
            aria-labelledby={labelId}
            disabled={disabled}
            value={instruction}
            onChange={({ target }) => typeInstruction(target.value)}
          />
        )}
      />
    </div>
  );
}

/**
 * Found drugs hide the notice whatever the status is. Past the three status checks, the search has
 * ended without a match, so the text is named and any suggestions in the list are announced.
 */
function SearchNotice({ status, drugs, suggestions = [], text }: DrugResults & { text: string }) {
  if (status === 'idle' || drugs.length > 0) return null;
  if (status === 'loading') return <LoadingNotice />;
  if (status === 'failed') return <FormattedMessage {...messages.searchFailed} />;
  return (
    <>
      <FormattedMessage {...messages.nothingFound} /> <strong>{text}</strong>.
      {suggestions.length > 0 && (
        <>
          {' '}
          <FormattedMessage {...messages.didYouMean} />:
        </>
      )}
    </>
  );
}
