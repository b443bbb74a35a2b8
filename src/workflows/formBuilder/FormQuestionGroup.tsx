/*
 * Draws a heading and, below it, a row with the group's questions. The heading's text also names
 * the group for assistive technology, through an id shared by `Label` and `aria-labelledby`.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useId } from 'react';
import { HelpTooltip, Label } from '@/ui';
import { FieldRow } from './FieldRow';
import type { FormQuestion } from './formQuestion';

const Group = styled('div')({ width: '100%' });

const Heading = styled('div')({
  display: 'flex',
  gap: '0.5rem',
  '& label': { fontWeight: 'bold' },
});

/**
 * The styles hang on the `framed` class, so a group without `groupBorders` gets no border, padding
 * or margin here.
 */
const Frame = styled('div')(({ theme }) => ({
  '&.framed': {
    marginBottom: theme.spacing(3),
    padding: theme.spacing(2),
    border: `1px solid ${theme.palette.grey[300]}`,
    borderRadius: 4,
  },
}));

type Props = Pick<FormQuestion, 'label' | 'helpText' | 'layoutProps'> & { children: ReactNode };

/** Questions that belong together; those that span less than the row stand side by side. */
export function FormQuestionGroup({ label, helpText, layoutProps, children }: Props) {
  // Several groups can be on the page at once, so each needs an id of its own.
  const labelId = useId();
  return (
    <Group role="group" aria-labelledby={labelId}>
      <Heading>
        <Label id={labelId} text={label} />
        {helpText && <HelpTooltip>{helpText}</HelpTooltip>}
      </Heading>
      <Frame className={layoutProps?.groupBorders ? 'framed' : undefined}>
        <FieldRow>{children}</FieldRow>
      </Frame>
    </Group>
  );
}
