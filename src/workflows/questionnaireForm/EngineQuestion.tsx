import { styled } from '@mui/material/styles';
import { use } from 'react';
import { useFormScope } from '@/core/forms';
import { QuestionRenderer } from '@/questionnaireScreens';
import { FieldMark } from '../formBuilder/FieldMark';
import { FormBuilderContext } from '../formBuilder/formBuilderContext';
import type { FormQuestion } from '../formBuilder/formQuestion';
import { useIsTouched } from '../formBuilder/useIsTouched';

// Gives the question the look of the form builder's own fields.
const Frame = styled('div')({
  '& .question-view': { marginBottom: '1rem' },
  '& .question-view.dependent': { marginInlineStart: 0 },
  '& .question-text > div': { display: 'block', fontSize: '1rem', lineHeight: '1.25rem' },
  '& .requiredLabel': { display: 'block', marginInlineStart: 0, lineHeight: '1.25rem' },
});

const ErrorText = styled('p')(({ theme }) => ({
  margin: '0 0 0.5rem',
  paddingInlineStart: '0.5rem',
  borderInlineStart: `3px solid ${theme.palette.error.main}`,
  color: theme.palette.error.main,
}));

/**
 * Renders a question for which the form builder has no input of its own, with the component that
 * the other questionnaire views use.
 */
export function EngineQuestion({ name, linkId = name }: FormQuestion) {
  const { store } = useFormScope();
  const { data } = use(FormBuilderContext);
  const isTouched = useIsTouched(`.${name}`);
  const question = data?.questionnaire?.questions.get(linkId);
  return (
    question && (
      <Frame>
        <FieldMark model={`.${name}`}>
          <QuestionRenderer
            question={question}
            form={store.model}
            showValidation={isTouched}
            errorComponent={ErrorText}
            vertical
            hideDivider
          />
        </FieldMark>
      </Frame>
    )
  );
}
