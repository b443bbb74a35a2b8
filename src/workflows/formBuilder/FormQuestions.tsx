/*
 * Turns an array of questions into elements. Each question first passes its conditions in
 * `AskedQuestion`, then `drawQuestion` picks the component, and groups lead back to
 * `FormQuestions` for their members.
 */
import { BodyText, ContentParser } from '@/ui';
import { DependentFormQuestion } from './DependentFormQuestion';
import { FormQuestionField } from './FormQuestionField';
import { FormQuestionGroup } from './FormQuestionGroup';
import type { FormQuestion } from './formQuestion';
import { RepeatableFormGroup } from './RepeatableFormGroup';
import { useIsEnabled } from './useIsEnabled';

type Props = { questions: readonly FormQuestion[] };

/** Renders the questions whose conditions are met. Must be inside a `FormBuilderProvider`. */
export function FormQuestions({ questions }: Props) {
  // Names must be unique within the array, since they are the keys that keep a question's state
  // while others come and go.
  return questions.map((question) => <AskedQuestion key={question.name} {...question} />);
}

/**
 * A component rather than a function, because the hook must run once per question and the number
 * of questions can change.
 */
function AskedQuestion(question: FormQuestion) {
  return useIsEnabled(question) ? drawQuestion(question) : null;
}

/**
 * The first match wins: `View` overrides all else, and a group is drawn as a group even if it has
 * `computeDependencyProps`.
 */
function drawQuestion(question: FormQuestion) {
  const { componentProps, subQuestions, repeatable, computeDependencyProps, View } = question;
  if (View) return <View {...question} />;
  if (componentProps?.inputType === 'display') return <DisplayText {...question} />;
  // Members are named relative to their entry here: `name` in entry `contacts.0` becomes
  // `contacts.0.name`.
  if (subQuestions && repeatable) {
    return (
      <RepeatableFormGroup {...question}>
        {(entry) => (
          <FormQuestions
            questions={subQuestions.map((member) => ({
              ...member,
              name: `${entry}.${member.name}`,
            }))}
          />
        )}
      </RepeatableFormGroup>
    );
  }
  // Members of a plain group keep their names, which must already be full paths such as
  // `visit.place`.
  if (subQuestions) {
    return (
      <FormQuestionGroup {...question}>
        <FormQuestions questions={subQuestions} />
      </FormQuestionGroup>
    );
  }
  if (computeDependencyProps) return <DependentFormQuestion {...question} />;
  return <FormQuestionField {...question} />;
}

const DisplayText = ({ label }: FormQuestion) =>
  typeof label === 'string' ? <ContentParser content={label} /> : <BodyText text={label} />;
