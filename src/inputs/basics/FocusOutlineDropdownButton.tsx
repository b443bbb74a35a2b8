import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import { NativeSelect } from '@/ui';
import { AddOn } from './InputGroup';

const Frame = styled(AddOn)({ padding: 0 });

/** A select for a unit or another code, beside a number field in the same `InputGroup`. */
export const FocusOutlineDropdownButton = (
  props: Omit<ComponentProps<typeof NativeSelect>, 'inset'>,
) => (
  <Frame>
    <NativeSelect inset {...props} />
  </Frame>
);
