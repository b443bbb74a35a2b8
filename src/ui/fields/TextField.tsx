import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef } from 'react';
import { inputLook } from './inputLook';

const Input = styled('input')(inputLook);

type Props = Omit<ComponentPropsWithRef<'input'>, 'value' | 'onChange'> & {
  /** Initial text. Later changes of this prop do not change the field. */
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
