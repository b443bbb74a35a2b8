/*
 * Keeps one medication answer in a form field and switches between three views of it: the search,
 * a card and plain text fields. The views share the same value and change function, so changing
 * the view does not by itself lose the answer. Submitting in the search leads to the card, and
 * asking for another medication leads to the text fields. Deleting the card or using the link
 * under the text fields leads back to the search.
 */
import { styled } from '@mui/material/styles';
import { useId, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { useField } from '@/core/forms';
import type { MedicationSuggestAnswer } from '@/questionnaire/answers';
import { LinkButton } from '@/ui';
import { FocusedOnMount } from '../basics/FocusedOnMount';
import { InputParts } from '../basics/InputParts';
import { TextInput } from '../basics/TextInput';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { MedicationCard } from './MedicationCard';
import { MedicationColumns, missingNameMessages } from './MedicationColumns';
import { MedicationSearchInput } from './MedicationSearchInput';
import { medicationSuggestMessages } from './medicationMessages';

type Answer = MedicationSuggestAnswer | null;

const BackToSearch = styled(LinkButton)({
  display: 'block',
  minHeight: 44,
  marginInlineStart: 'auto',
});

/**
 * Asks for a medication. The user searches the public drug terminology, or fills in text fields if
 * the search does not find the medication.
 */
export function MedicationSuggestInput(props: InputProps) {
  const { model, validators, debounce, onChange, disabled, showValidation } = props;
  const { value, change, leave } = useField<Answer>(model, { validators, debounce, onChange });
  // Both 'search' and undefined show the search, but only 'search' moves the focus there.
  const [view, setView] = useState<'search' | 'card' | 'freeText'>();
  const errorsId = useId();
  // The id of the error list is passed on only while errors are shown, so fields do not point to
  // it earlier.
  const fields = {
    value,
    onChange: change,
    disabled,
    errorsId: showValidation ? errorsId : undefined,
  };

  const renderView = () => {
    if (view === 'freeText') return <MedicationFreeTextFields {...fields} />;
    // The card needs a coding. If the answer is emptied from outside while the card is open,
    // control falls through to the search.
    if (view === 'card' && value?.medicationCoding) {
      // Removes the whole answer, including the instruction, so the search opens empty.
      const remove = () => {
        change(null);
        setView('search');
      };
      return (
        <MedicationCard coding={value.medicationCoding} onDelete={disabled ? undefined : remove} />
      );
    }
    return (
      <MedicationSearchInput
        {...fields}
        onOther={() => setView('freeText')}
        onSubmit={() => setView('card')}
      />
    );
  };

  // The key mounts a new wrapper for each view, which moves the focus on every switch. Before the
  // first switch there is no wrapper, so opening the form does not take the focus.
  return (
    <InputParts {...props} onLeave={leave}>
      {view ? <FocusedOnMount key={view}>{renderView()}</FocusedOnMount> : renderView()}
      <ValidationErrors
        id={errorsId}
        model={model}
        showValidation={showValidation}
        messages={missingNameMessages}
      />
      {view === 'freeText' && (
        <BackToSearch disabled={disabled} onClick={() => setView('search')}>
          [<FormattedMessage {...medicationSuggestMessages.selectFromList} />]
        </BackToSearch>
      )}
    </InputParts>
  );
}

type FreeTextProps = Pick<InputProps, 'disabled' | 'errorsId'> & {
  value?: Answer;
  onChange: (value: Answer) => void;
};

/**
 * Text fields for a medication. If the medication was chosen from the search, the first change
 * removes its code and system.
 */
export function MedicationFreeTextFields({ value, onChange, disabled, errorsId }: FreeTextProps) {
  // Missing parts become empty texts, which keeps the inputs controlled and gives a change a full
  // set to start from.
  const texts = {
    display: value?.medicationCoding?.display ?? '',
    strengthAndFormat: value?.strengthAndFormat ?? '',
    patientInstruction: value?.patientInstruction ?? '',
  };
  // Returns a render function, as MedicationColumns expects one for each column. Only the name is
  // tied to the errors, because the messages are about a missing name.
  const field = (name: keyof typeof texts) => (labelId: string) => (
    <TextInput
      labelId={labelId}
      errorsId={name === 'display' ? errorsId : undefined}
      disabled={disabled}
      value={texts[name]}
      onChange={(text) => {
        // Typing "daily" as the instruction for "Aspirin", "100 mg" sends all three texts, with {
        // display: "Aspirin" } as the coding. The coding is rebuilt from the display text alone,
        // and that is what drops the code and system.
        const { display, ...details } = { ...texts, [name]: text };
        onChange({ medicationCoding: { display }, ...details });
      }}
    />
  );
  return (
    <MedicationColumns
      medication={field('display')}
      dose={field('strengthAndFormat')}
      frequency={field('patientInstruction')}
    />
  );
}
