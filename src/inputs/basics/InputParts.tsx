import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { InputProps } from '../inputProps';
import { ariaOf } from './fieldAttributes';

const Group = styled('fieldset')({ minWidth: 0, margin: 0, padding: 0, border: 0 });

type Props = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId'> & {
  /** Called when one of the fields loses the focus. */
  onLeave?: () => void;
  children: ReactNode;
};

/**
 * A fieldset for an answer with several fields. It is labelled by the question, and each field has
 * a label of its own.
 */
export const InputParts = ({ labelId, questionText, errorsId, onLeave, children }: Props) => (
  <Group {...ariaOf({ labelId, questionText, errorsId })} onBlur={onLeave}>
    {children}
  </Group>
);
