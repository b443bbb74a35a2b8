import { escapeKey } from '@/core/forms';
import type { QuestionItem } from '@/questionnaire/model';
import { MarkdownContent } from '@/ui';
import type { FormQuestion } from '../formBuilder/formQuestion';
import { requiredValidation } from '../formBuilder/formValidations';
import { EngineQuestion } from './EngineQuestion';
import { yesNoQuestion } from './yesNoQuestion';

/** Converts an item of a questionnaire to a question for the form builder. */
export function questionFromItem(item: QuestionItem): FormQuestion {
  const { linkId, text = '', helpText, enableWhen, required } = item;
  const question: FormQuestion = {
    name: escapeKey(linkId),
    linkId,
    label: text,
    helpText: helpText && <MarkdownContent source={helpText} openLinksInNewTab />,
    validations: required ? [requiredValidation] : [],
    enableWhen,
  };
  if (item.type === 'group') return { ...question, subQuestions: questionsFromItems(item.item) };
  // The form builder does not support repeating questions, expiring answers or styled questions.
  if (item.repeats || item.confirmAfter || item.expireAfter || item.config) {
    return asTheEngineDoes(question);
  }
  switch (item.inputType) {
    case 'display':
      return { ...question, componentProps: { inputType: 'display' } };
    case 'boolean':
      return yesNoQuestion(question);
    case 'string':
      return { ...question, componentProps: { inputType: 'text' } };
    default:
      return asTheEngineDoes(question);
  }
}

const asTheEngineDoes = (question: FormQuestion) => ({ ...question, View: EngineQuestion });

export function questionsFromItems(items: readonly QuestionItem[] = []): FormQuestion[] {
  return items
    .filter(({ hidden }) => !hidden)
    .flatMap((item) => {
      // A composite question renders its nested items itself. Items nested in any other question
      // are added after that question.
      const followers = item.type === 'group' || item.type === 'question' ? [] : item.item;
      return [questionFromItem(item), ...questionsFromItems(followers)];
    });
}
