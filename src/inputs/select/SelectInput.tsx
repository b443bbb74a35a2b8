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
import { type SelectOption, toSelectOption } from './selectOption';
import { useSelectPlaceholder } from './useSelectPlaceholder';
import { useValueSetOptions } from './useValueSetOptions';

/** Records of the chosen options, or only their codes; a list where several may be chosen. */
type Stored = SelectOption | string | readonly (SelectOption | string)[] | null;

type Props = Omit<SelectSettings<SelectOption>, 'options' | 'createOption'> & {
  value?: Stored;
  onChange: (value: Stored) => void;
  options?: readonly InputOption[];
  multi?: boolean;
  /** The person may answer with words of their own. */
  creatable?: boolean;
  /** The form holds codes in place of records. */
  selectOnlyValue?: boolean;
  /** A single option is chosen by itself. */
  selectDefaultIfOneOption?: boolean;
  /** `defaultVal` is chosen by itself while nothing else is. */
  hasDefaultValue?: boolean;
  defaultVal?: SelectOption | string;
};

export type SelectInputProps = Props & { valueSetReference?: RawReference };

/** Takes its options from a value set, where the question names one. */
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

/** Long lists are searched. On a phone the keyboard would cover half of them. */
export const isLong = ({ length }: readonly unknown[]) =>
  length > 200 || (length > 10 && !isHandheld());

function OptionSelect(props: Props) {
  const { value, onChange, options = [], multi, creatable, selectOnlyValue, ...others } = props;
  const { selectDefaultIfOneOption, hasDefaultValue, defaultVal, isSearchable, ...control } =
    others;
  const placeholder = useSelectPlaceholder(props);
  const offered = options.map(toSelectOption);
  const choices = offered.flatMap((option) => option.options ?? option);

  // The labels of the list win over stored ones; choices that it no longer has stay as stored.
  const show = (stored: SelectOption | string): SelectOption | undefined =>
    typeof stored === 'string'
      ? choices.find((option) => option.value === stored)
      : (choices.find((option) => option.value === stored.value) ?? stored);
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
    createOption: creatable ? (typed: string) => createUnlessOffered(typed, choices) : undefined,
  };
  return multi ? (
    <SelectControl {...settings} multi value={chosen} onChange={chooseSeveral} />
  ) : (
    <SelectControl {...settings} value={chosen[0]} onChange={choose} />
  );
}

function createUnlessOffered(typed: string, choices: readonly SelectOption[]): SelectOption | null {
  const isOffered = choices.some(({ label }) => label?.toLowerCase() === typed.toLowerCase());
  return isOffered ? null : { value: typed, label: typed };
}
