/*
 * Picks one of three select components by the props given, checking for a value set first. The
 * remaining props are passed on unchanged.
 */
import { SelectInput } from '../select/SelectInput';
import type { SelectOption } from '../select/selectOption';
import { type PagedSearchProps, PagedSearchSelect } from './PagedSearchSelect';
import { ValueSetSearchSelect } from './ValueSetSearchSelect';

/**
 * Optional in `Props`, since a question with a value set or its own options needs neither.
 */
type Source = 'api' | 'toOptions';

type Props = Omit<PagedSearchProps, Source | 'onBlur'> &
  Partial<Pick<PagedSearchProps, Source>> & { onBlur?: () => void };

/** Searches a value set, else the caller's `api`, else the question's own options. */
export function SearchSelectInput({ valueSetReference, api, toOptions, ...props }: Props) {
  if (valueSetReference) {
    return (
      <ValueSetSearchSelect
        {...props}
        value={props.value as SelectOption | null}
        valueSetReference={valueSetReference}
      />
    );
  }
  // One without the other is not enough, so such a question shows its own options.
  if (api && toOptions) return <PagedSearchSelect {...props} api={api} toOptions={toOptions} />;
  return <SelectInput {...props} isSearchable />;
}
