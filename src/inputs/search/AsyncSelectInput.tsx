import { useState } from 'react';
import { SelectControl } from '../select/SelectControl';
import { SelectInput, type SelectInputProps } from '../select/SelectInput';
import type { SelectSettings } from '../select/selectControlProps';
import type { SelectOption } from '../select/selectOption';
import { useDebouncedCallback } from './useDebouncedCallback';

type Results = { options: readonly SelectOption[]; error?: string };

/**
 * Loads the options for a typed text and passes them to `callback`. An `error` is shown in the
 * list, and the next search for the same text tries again.
 */
export type FetchOptions = (
  text: string,
  callback: (options: readonly SelectOption[], error?: string) => void,
) => void;

type Props = Omit<SelectSettings<SelectOption>, 'options'> &
  Pick<SelectInputProps, 'options' | 'creatable'> & {
    value?: SelectOption | null;
    onChange: (option: SelectOption | null) => void;
    /** Without this function the select offers `options`. */
    fetchOptions?: FetchOptions;
    debounceTime?: number;
  };

/** A select whose caller loads the options as the user types. */
export function AsyncSelectInput({ fetchOptions, ...props }: Props) {
  return fetchOptions ? (
    <FetchingSelect {...props} fetchOptions={fetchOptions} />
  ) : (
    <SelectInput
      {...props}
      onChange={props.onChange as SelectInputProps['onChange']}
      isSearchable
    />
  );
}

function FetchingSelect(props: Props & { fetchOptions: FetchOptions }) {
  const { fetchOptions, debounceTime = 0, creatable, value, onChange, ...select } = props;
  const [text, setText] = useState('');
  const [resultsByText, setResults] = useState<ReadonlyMap<string, Results>>(new Map());

  const fetchSoon = useDebouncedCallback((typed: string) => {
    const known = resultsByText.get(typed);
    if (!typed || (known && !known.error)) return;
    fetchOptions(typed, (options, error) =>
      setResults((all) => new Map(all).set(typed, { options, error })),
    );
  }, debounceTime);

  const results = resultsByText.get(text);
  const failure = results?.error ? [{ value: null, label: results.error, isDisabled: true }] : [];
  return (
    <SelectControl<SelectOption>
      isSearchable
      isLoading={text !== '' && !results}
      filterOption={() => true}
      // Labels from other services are shown as plain text, not as markdown.
      formatOptionLabel={({ label }) => label}
      createOption={creatable ? (typed) => ({ value: typed, label: typed }) : undefined}
      {...select}
      multi={false}
      options={[...(results?.options ?? []), ...failure]}
      value={value}
      onChange={onChange}
      onSearch={(typed) => {
        setText(typed.trim());
        fetchSoon(typed.trim());
      }}
    />
  );
}
