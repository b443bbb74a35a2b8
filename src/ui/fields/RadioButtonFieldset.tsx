import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Group = styled('fieldset')({
  display: 'flex',
  flexWrap: 'wrap',
  minWidth: 0,
  margin: 0,
  padding: 0,
  border: 0,
});

export const RadioGroupLegend = styled('legend')({ margin: 0, padding: 0, border: 0 });

type Props = {
  /** Of the question that names the group; it stands outside. */
  labelId?: string;
  children?: ReactNode;
};

export const RadioButtonFieldset = ({ labelId, children }: Props) => (
  <Group role="radiogroup" aria-labelledby={labelId}>
    {children}
  </Group>
);
