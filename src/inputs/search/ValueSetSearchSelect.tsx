/*
 * Sends the typed text to the server, which filters the value set, and lists the options of the
 * reply. `useSearchRequest` sends the request, and its callback checks the body and stores either
 * the new options or the mark of a faulty reply. A missing id, a faulty body and a failed request
 * all end in an error text, which takes the place of the result text.
 */
import { useMemo, useState } from 'react';
import { useIntl } from 'react-intl';
import { valueSetApi } from '@/core/endpoints';
import type { RawReference } from '@/fhir';
import { appCommonMessages, SearchSelect } from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import type { InputProps } from '../inputProps';
import { choiceMessages } from '../select/choiceMessages';
import { type SelectOption, toSelectOption } from '../select/selectOption';
import {
  expansionToOptions,
  parseExpansionReply,
  useValueSetId,
} from '../select/valueSetExpansion';
import { searchSelectMessages } from './searchSelectMessages';
import { useSearchRequest } from './useSearchRequest';

type Option = SelectOption & { label: string };

type Props = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId' | 'disabled'> & {
  valueSetReference: RawReference;
  value?: SelectOption | null;
  onChange: (option: SelectOption | null) => void;
  onBlur?: () => void;
};

/**
 * An empty label is replaced as well, so `{ value: 'x', label: '' }` is shown as "x".
 */
const withLabel = (option: SelectOption): Option => ({
  ...option,
  label: option.label || String(option.value),
});

/** Searches a value set that is too long to be listed. */
export function ValueSetSearchSelect(props: Props) {
  const { valueSetReference, value, onChange, onBlur, disabled } = props;
  const { locale, formatMessage } = useIntl();
  const id = useValueSetId(valueSetReference);
  const { search, isLoading, failure } = useSearchRequest('valueSetExpand');
  const [isReplyFaulty, setIsReplyFaulty] = useState(false);
  const [options, setOptions] = useState<Option[]>([]);
  // Memoised, because `SearchSelect` resets its text for each new object.
  const chosen = useMemo(() => value && withLabel(value), [value]);

  const expand = (term: string) => {
    const filter = term.trim();
    // Blank text sends nothing and leaves the former options as they are.
    if (!filter || !id) return;
    search(valueSetApi.expand(id, { filter, displayLanguage: locale }), (body) => {
      const reply = parseExpansionReply(body);
      // Set by each reply, so a good one clears the mark of a faulty one before it. After a faulty
      // reply the former options stay in the state.
      setIsReplyFaulty(!reply);
      if (reply) setOptions(expansionToOptions(reply.expansion).map(toSelectOption).map(withLabel));
    });
  };
  // Without an id the error shows at once, before anything is searched. It is undefined when
  // nothing failed, so `??` below then takes the result text.
  const error = id && !isReplyFaulty ? failure : formatMessage(choiceMessages.optionsFailed);

  return (
    <SearchSelect
      {...ariaOf(props)}
      options={options}
      value={chosen}
      onSearch={expand}
      onSelect={onChange}
      onBlur={onBlur}
      loading={isLoading}
      disabled={disabled}
      searchButtonMessage={searchSelectMessages.search}
      clearButtonMessage={appCommonMessages.clear}
      placeholderMessage={searchSelectMessages.placeholder}
      searchResultsMessage={error ?? searchSelectMessages.searchResultsText}
      loadingMessage={searchSelectMessages.loadingText}
    />
  );
}
