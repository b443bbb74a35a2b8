import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { InputProps } from '../inputProps';

const Group = styled('fieldset')({ minWidth: 0, margin: 0, padding: 0, border: 0 });

type Props = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId'> & { children: ReactNode };

/** Holds the fields of one answer: the question names them together, and each has its own name. */
export const InputParts = ({ labelId, questionText, errorsId, children }: Props) => (
  <Group
    aria-labelledby={labelId}
    aria-label={labelId ? undefined : questionText}
    aria-describedby={errorsId}
  >
    {children}
  </Group>
);
