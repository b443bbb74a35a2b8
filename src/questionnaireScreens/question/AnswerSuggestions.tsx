import { styled } from '@mui/material/styles';
import { useId } from 'react';
import {
  type FieldPath,
  formActions,
  useFieldValue,
  useFormScope,
  useResolvedModel,
} from '@/core/forms';
import type { RawCoding } from '@/fhir';
import { nextInputId } from '@/inputs';
import { AnswerConverter, buildSingleEmptyAnswer } from '@/questionnaire/answers';
import { isEmptyAnswer, type QuestionItem } from '@/questionnaire/model';
import { Button, glyphs, InheritColourIcon, SmallText } from '@/ui';
import { appLogger } from '@/vocabulary';
import { questionMessages } from './questionMessages';

const Row = styled('ul')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 8,
  margin: '0 0 16px',
  padding: 0,
  listStyle: 'none',
});

type Fields = Readonly<Record<string, unknown>>;
type Entries = Readonly<Record<string, { id: string; value?: Fields; _destroy?: boolean }>>;

type Props = {
  question: QuestionItem;
  /** Path of the repeating question's answers. */
  model: FieldPath;
  /** Each answer has several fields. A chosen option is stored in the field with this link id. */
  answerKey: string;
};

/**
 * Buttons for the options of a repeating question with free-text answers. Pressing one adds the
 * option as an answer.
 */
export function AnswerSuggestions({ question, model, answerKey }: Props) {
  const { store } = useFormScope();
  const path = useResolvedModel(model);
  const answers = useFieldValue<Entries>(model) ?? {};
  const hintId = useId();

  const entries = Object.values(answers).filter(({ _destroy }) => !_destroy);
  const isTaken = (option: RawCoding) =>
    entries.some(({ value }) => value?.[answerKey] === toAnswer(question, option));
  const options = question.options?.filter((option) => !isTaken(option)) ?? [];
  if (options.length === 0) return null;

  const add = (option: RawCoding) => {
    const blank = entries.find(({ value }) => isEmptyAnswer(value));
    const id = blank?.id ?? nextInputId();
    const empty = buildSingleEmptyAnswer(question) as Fields;
    const value = { ...empty, [answerKey]: toAnswer(question, option) };
    store.dispatch(formActions.merge(path, { [id]: { id, value } }));
  };

  return (
    <>
      <SmallText id={hintId} text={questionMessages.suggestions} />
      <Row aria-labelledby={hintId}>
        {options.map((option) => (
          <li key={option.code ?? option.display}>
            <Button.Secondary
              startIcon={<InheritColourIcon icon={glyphs.plus} />}
              text={option.display}
              onClick={() => add(option)}
            />
          </li>
        ))}
      </Row>
    </>
  );
}

/**
 * Converts the option to the type of the field: its display text for a string, a coding for a
 * choice.
 */
function toAnswer({ item }: QuestionItem, option: RawCoding): unknown {
  const [field] = item ?? [];
  const { display } = option;
  return field
    ? AnswerConverter.fromFhir(field, { valueCoding: option, valueString: display })
    : display;
}

// The options of these types are units or steps, not answers.
const typesWithoutSuggestions: readonly string[] = ['slider', 'painScale', 'customDuration'];

/** Link id of the field that an option fills, or null if the question has no suggestions. */
export function findAnswerKey({ inputType, options, item, linkId }: QuestionItem): string | null {
  if (!options?.length || typesWithoutSuggestions.includes(inputType)) return null;
  if (inputType === 'medication' || inputType === 'procedure') return inputType;
  const [first] = (inputType === 'question' && item) || [];
  if (first) return first.linkId;
  // Dose, frequency and duration questions get here, because their options are units.
  appLogger.error(`Unknown suggestion key for type ${inputType} (${linkId})`);
  return null;
}
