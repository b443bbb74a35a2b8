import { styled } from '@mui/material/styles';
import { useId } from 'react';
import { useIntl } from 'react-intl';
import { useField } from '@/core/forms';
import { appCommonMessages } from '@/ui';
import { latinDigits } from '../basics/latinDigits';
import type { InputProps } from '../inputProps';
import { SelectInput, type SelectInputProps } from '../select/SelectInput';
import { type SelectOption, textOfOption } from '../select/selectOption';
import { ValidationErrors } from '../ValidationErrors';
import { yearInputMessages } from './datePartMessages';
import type { DatePart } from './useDateParts';

/** Holds the selects of one date side by side, or below each other if the text is large. */
export const DatePartRow = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0.5rem',
  '& > *': { flex: '1 1 5rem', minWidth: 0, maxWidth: '10rem' },
});

export type DatePartSettings = Pick<SelectInputProps, 'clearable' | 'menuPlacement'>;

type Props = Omit<InputProps, 'defaultValue'> &
  DatePartSettings & {
    part: DatePart;
    code: string | undefined;
    className?: string;
    testId?: string;
  };

const isNumberOf = ({ value }: SelectOption, typed: string) =>
  Number(value) === Number(latinDigits(typed));

/**
 * Whether the typed text names the month of the option `month`. The options have short labels such
 * as "Mar", but "3" and "March" match too.
 */
const namesMonth = (month: SelectOption, typed: string) =>
  isNumberOf(month, typed) ||
  typed.toLowerCase().startsWith(textOfOption(month).toLowerCase().replace('.', ''));

export function DatePartSelect(props: Props) {
  const { part, code, className, testId, model, validators, onChange, ...others } = props;
  const { messages, showValidation, ...select } = others;
  const { formatMessage } = useIntl();
  const errorsId = useId();
  const field = useField(model, { validators, onChange });
  const name = formatMessage(appCommonMessages[part]);
  return (
    <div className={className} data-testid={testId}>
      <SelectInput
        {...select}
        selectOnlyValue
        // A whole option instead of a code, so that a stored year, month or day shows even when it
        // is not among the options.
        value={code && { value: code, label: code }}
        onChange={field.change}
        onBlur={field.leave}
        isNamedBy={part === 'month' ? namesMonth : isNumberOf}
        placeholder={name}
        questionText={name}
        errorsId={showValidation ? errorsId : undefined}
        noOptionsMessage={
          part === 'year' ? formatMessage(yearInputMessages.invalidYear) : undefined
        }
      />
      <ValidationErrors
        id={errorsId}
        model={model}
        showValidation={showValidation}
        messages={messages}
        hideSiblingErrors
      />
    </div>
  );
}
