import { styled } from '@mui/material/styles';
import { useId } from 'react';
import { Heading2, removeMarkdown } from '@/ui';
import { FormQuestions } from '../formBuilder/FormQuestions';
import type { FormQuestion } from '../formBuilder/formQuestion';

const Section = styled('section')(({ theme }) => ({
  '& + &': {
    marginTop: theme.spacing(2),
    borderTop: `1px solid ${theme.palette.grey[300]}`,
  },
}));

/** One page of a questionnaire, as a section of a form that shows all pages at once. */
export function FormSection({ label, subQuestions }: FormQuestion) {
  const headingId = useId();
  return (
    <Section aria-labelledby={label ? headingId : undefined}>
      {label && (
        <Heading2 id={headingId} text={typeof label === 'string' ? removeMarkdown(label) : label} />
      )}
      <FormQuestions questions={subQuestions ?? []} />
    </Section>
  );
}
