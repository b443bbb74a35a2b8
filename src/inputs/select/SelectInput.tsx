import { styled } from '@mui/material/styles';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import type { RawReference } from '@/fhir';
import { appCommonMessages, Button } from '@/ui';
import { isHandheld } from '../basics/isHandheld';
import type { InputOption } from '../inputProps';
import { choiceMessages } from './choiceMessages';
import { SelectControl } from './SelectControl';
import type { SelectSettings } from './selectControlProps';
import { isSameOption, type SelectOption, toSelectOption } from './selectOption';
import { useSelectPlaceholder } from './useSelectPlaceholder';
import { useValueSetOptions } from './useValueSetOptions';

/**
 * The chosen option, or its code if `selectOnlyValue` is set. An array if several may be chosen.
 */
type Stored = SelectOption | string | readonly (SelectOption | string)[] | null;

type Props = Omit<SelectSettings<SelectOption>, 'options' | 'createOption'> & {
  value?: Stored;
  onChange: (value: Stored) => void;
  options?: readonly InputOption[];
  multi?: boolean;
  /** Lets the user type an answer that is not among the options. */
  creatable?: boolean;
  /** Stores only the code of a chosen option in the form. */
  selectOnlyValue?: boolean;
  /** Selects the option automatically if there is only one. */
  selectDefaultIfOneOption?: boolean;
  /** Selects `defaultVal` automatically while the answer is empty. */
  hasDefaultValue?: boolean;
  defaultVal?: SelectOption | string;
};

export type SelectInputProps = Props & { valueSetReference?: RawReference };

/** Takes its options from a value set if the question refers to one. */
export function SelectInput({ valueSetReference, ...props }: SelectInputProps) {
  return valueSetReference ? (
    <ValueSetSelect {...props} valueSetReference={valueSetReference} />
  ) : (
    <OptionSelect {...props} />
  );
}

function ValueSetSelect({
  valueSetReference,
  ...props
}: Props & { valueSetReference: RawReference }) {
  const { formatMessage } = useIntl();
  const { options, isLoading, hasFailed, retry } = useValueSetOptions(valueSetReference);
  const loading = formatMessage(appCommonMessages.loadingDotDotDot);
  const failure = formatMessage(choiceMessages.optionsFailed);
  return (
    <>
      <OptionSelect
        noOptionsMessage={hasFailed ? failure : undefined}
        isLoading={isLoading}
        {...props}
        placeholder={isLoading ? loading : props.placeholder}
        options={options ?? props.options}
      />
      {hasFailed && (
        <Failure>
          <span role="alert">{failure}</span>
          {retry && (
            <Button.Secondary text={appCommonMessages.tryAgain} onClick={() => void retry()} />
          )}
        </Failure>
      )}
    </>
  );
}

const Failure = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.spacing(1, 2),
  marginTop: theme.spacing(1),
  color: theme.palette.error.main,
}));

/**
 * Whether the list needs a search field. Phones get it only for very long lists, because the
 * keyboard covers half of the list.
 */
export const isLong = ({ length }: readonly unknown[]) =>
  length > 200 || (length > 10 && !isHandheld());

function OptionSelect(props: Props) {
  const { value, onChange, options = [], multi, creatable, selectOnlyValue, ...others } = props;
  const { selectDefaultIfOneOption, hasDefaultValue, defaultVal, isSearchable, ...control } =
    others;
  const placeholder = useSelectPlaceholder(props);
  const offered = options.map(toSelectOption);
  const choices = offered.flatMap((option) => option.options ?? option);

  // The labels of the options replace the stored ones. A choice that is no longer offered keeps its
  // stored label.
  const show = (stored: SelectOption | string): SelectOption | undefined =>
    typeof stored === 'string'
      ? choices.find((option) => option.value === stored)
      : (choices.find((option) => isSameOption(option, stored)) ?? stored);
  const toStored = (option: SelectOption) => (selectOnlyValue ? String(option.value) : option);

  const chosen = [value ?? []].flat().flatMap((stored) => show(stored) ?? []);
  const choose = (option: SelectOption | null) => onChange(option && toStored(option));
  const chooseSeveral = (several: readonly SelectOption[]) => onChange(several.map(toStored));

  const onlyOption = selectDefaultIfOneOption && choices.length === 1 ? choices[0] : undefined;
  const suggested = onlyOption ?? (hasDefaultValue && defaultVal && show(defaultVal));
  const isOpen = [value ?? []].flat().length === 0 && !control.disabled;
  useEffect(() => {
    if (!isOpen || !suggested) return;
    if (multi) chooseSeveral([suggested]);
    else choose(suggested);
  });

  const settings = {
    ...control,
    options: offered,
    placeholder,
    isSearchable: isSearchable || creatable || isLong(choices),
    createOption: creatable ? (typed: string) => createOwn(typed, choices) : undefined,
  };
  return multi ? (
    <SelectControl {...settings} multi value={chosen} onChange={chooseSeveral} />
  ) : (
    <SelectControl {...settings} value={chosen[0]} onChange={choose} />
  );
}

/** An option with the user's own text gets no code if this would be the code of another option. */
function createOwn(typed: string, choices: readonly SelectOption[]): SelectOption {
  const isCode = choices.some(({ value }) => value === typed);
  return isCode ? { label: typed } : { value: typed, label: typed };
}
