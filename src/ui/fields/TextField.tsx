import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { inputLook } from './inputLook';

const Input = styled('input')(inputLook);

type Props = Omit<ComponentPropsWithRef<'input'>, 'value' | 'onChange'> & {
  /** The text at the start; afterwards the field keeps what was typed. */
  value?: string;
  onChange?: (text: string) => void;
};

export const TextField = ({ value, onChange, ...input }: Props) => (
  <Input
    type="text"
    defaultValue={value}
    onChange={({ target }) => onChange?.(target.value)}
    {...input}
  />
);
