import { styled } from '@mui/material/styles';
import type { ComponentType } from 'react';
import { LazyComponent } from '@/core/routing';
import { MissingCodeNotice } from '../basics/MissingCodeNotice';
import { NativeChoice } from './NativeChoice';
import type { SelectControlProps } from './selectControlProps';
import type { SelectOption } from './selectOption';

// Keeps the place while the code is on its way.
const Frame = styled('div')({ minHeight: 44 });

export const loadAutocomplete = () => import('./AutocompleteSelect');

/** A select: the device's own one, unless it takes more than that can do. */
export function SelectControl<Option extends SelectOption>(props: SelectControlProps<Option>) {
  if (!props.multi && isPlain(props)) return <NativeChoice {...props} />;
  // A native select offers the same options, unless they come from a search.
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
