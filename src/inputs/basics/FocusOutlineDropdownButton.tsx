import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import { NativeSelect } from '@/ui';
import { AddOn } from './InputGroup';

const Frame = styled(AddOn)({ padding: 0 });

/** A select beside a field in the same `InputGroup`, for the unit or the type of its value. */
export const FocusOutlineDropdownButton = (
  props: Omit<ComponentProps<typeof NativeSelect>, 'inset'>,
) => (
  <Frame>
    <NativeSelect inset {...props} />
  </Frame>
);
