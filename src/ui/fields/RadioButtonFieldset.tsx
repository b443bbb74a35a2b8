import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Group = styled('fieldset')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  minWidth: 0,
  margin: 0,
  padding: 0,
  border: 0,
  // On a phone four options or more wrap: they share their rows evenly, two at most in each.
  [theme.breakpoints.down('sm')]: {
    '&:has(> label:nth-of-type(4)) > label': { flexGrow: 1, minWidth: 'calc(50% - 5px)' },
  },
}));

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
