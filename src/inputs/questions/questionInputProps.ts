import type { QuestionItem } from '@/questionnaire/model';
import { getValidators } from '@/questionnaire/validators';
import type { FormInputProps } from '../inputProps';

/**
 * Returns the props of the input for a question. Slider settings, time range and image become
 * undefined if they are 0 or empty.
 */
export function questionInputProps(question: QuestionItem) {
  return {
    type: question.inputType,
    question,
    questionText: question.text?.replaceAll('#', '').trim(),
    validators: getValidators(question),
    config: question.config,
    options: question.options,
    valueSetReference: question.predefinedOptions,
    repeats: question.repeats,
    placeholder: question.placeholder,
    unit: question.unit,
    timeRange: question.timeRange || undefined,
    defaultDate: question.defaultDate,
    numericSliderMin: question.numericSliderMin || undefined,
    numericSliderMax: question.numericSliderMax || undefined,
    numericSliderStep: question.numericSliderStep || undefined,
    sliderMinLabel: question.sliderMinLabel || undefined,
    sliderMaxLabel: question.sliderMaxLabel || undefined,
    image: question.image || undefined,
  } satisfies Partial<FormInputProps>;
}
