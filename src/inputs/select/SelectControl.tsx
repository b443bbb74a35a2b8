import { styled } from '@mui/material/styles';
import type { ComponentType } from 'react';
import { LazyComponent } from '@/core/routing';
import { MissingCodeNotice } from '../basics/MissingCodeNotice';
import { NativeChoice } from './NativeChoice';
import type { SelectControlProps } from './selectControlProps';
import type { SelectOption } from './selectOption';

// Reserves the height of the select while its code loads.
const Frame = styled('div')({ minHeight: 44 });

export const loadAutocomplete = () => import('./AutocompleteSelect');

/**
 * Renders a native `<select>`, or an `AutocompleteSelect` where the props need more than a native
 * one can do.
 */
export function SelectControl<Option extends SelectOption>(props: SelectControlProps<Option>) {
  if (!props.multi && isPlain(props)) return <NativeChoice {...props} />;
  // If `AutocompleteSelect` cannot be loaded, a native select replaces it. This is impossible where
  // the user may choose several options, or where the options come from a search.
  const canBeNative = !props.multi && !props.onSearch;
  return (
    <Frame>
      <LazyComponent
        fallback={canBeNative ? <NativeChoice {...props} /> : <MissingCodeNotice />}
        {...(props as SelectControlProps)}
        loadComponent={
          loadAutocomplete as () => Promise<{ default: ComponentType<SelectControlProps> }>
        }
      />
    </Frame>
  );
}

function isPlain<Option extends SelectOption>(props: SelectControlProps<Option>): boolean {
  const { isSearchable, createOption, formatOptionLabel, options } = props;
  return !isSearchable && !createOption && !formatOptionLabel && !options.some(({ icon }) => icon);
}
