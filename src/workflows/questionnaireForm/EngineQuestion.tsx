import { styled } from '@mui/material/styles';
import { use } from 'react';
import { useFormScope } from '@/core/forms';
import { QuestionRenderer } from '@/questionnaireScreens';
import { FieldMark } from '../formBuilder/FieldMark';
import { FormBuilderContext } from '../formBuilder/formBuilderContext';
import type { FormQuestion } from '../formBuilder/formQuestion';
import { useIsTouched } from '../formBuilder/useIsTouched';

// As the form's own fields look.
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

/** A question without a form control of its own, as the questionnaire's own screens show it. */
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
