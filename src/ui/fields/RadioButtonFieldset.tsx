import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';

const Group = styled('fieldset')({
  display: 'flex',
  flexWrap: 'wrap',
  minWidth: 0,
  margin: 0,
  padding: 0,
  border: 0,
});

export const RadioGroupLegend = styled('legend')({ margin: 0, padding: 0, border: 0 });

type Props = ComponentProps<'fieldset'> & {
  /** Id of the element, outside this group, that holds the question. */
  labelId?: string;
};

export const RadioButtonFieldset = ({ labelId, ...group }: Props) => (
  <Group role="radiogroup" aria-labelledby={labelId} {...group} />
);
