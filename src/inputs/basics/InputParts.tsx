import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { InputProps } from '../inputProps';
import { ariaOf } from './fieldAttributes';

const Group = styled('fieldset')({ minWidth: 0, margin: 0, padding: 0, border: 0 });

type Props = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId'> & {
  /** The focus leaves one of the fields. */
  onLeave?: () => void;
  children: ReactNode;
};

/** Holds the fields of one answer: the question names them together, and each has its own name. */
export const InputParts = ({ labelId, questionText, errorsId, onLeave, children }: Props) => (
  <Group {...ariaOf({ labelId, questionText, errorsId })} onBlur={onLeave}>
    {children}
  </Group>
);
