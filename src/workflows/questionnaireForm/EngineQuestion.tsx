import { use } from 'react';
import { useFormScope } from '../../core/forms';
import { QuestionRenderer } from '../../questionnaire/screens/question/QuestionRenderer';
import { FieldMark } from '../formBuilder/FieldMark';
import { FormBuilderContext } from '../formBuilder/formBuilderContext';
import type { FormQuestion } from '../formBuilder/formQuestion';
import { useIsTouched } from '../formBuilder/useIsTouched';

/** A question without a form control of its own, as the questionnaire's own screens show it. */
export function EngineQuestion({ name, linkId = name }: FormQuestion) {
  const { store } = useFormScope();
  const { data } = use(FormBuilderContext);
  const isTouched = useIsTouched(`.${name}`);
  const question = data?.questionnaire?.questions.get(linkId);
  return (
    question && (
      <FieldMark model={`.${name}`}>
        <QuestionRenderer
          question={question}
          form={store.model}
          showValidation={isTouched}
          vertical
          hideDivider
        />
      </FieldMark>
    )
  );
}
