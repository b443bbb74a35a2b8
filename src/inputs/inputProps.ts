import type { ElementType } from 'react';
import type { FieldPath, Validators } from '@/core/forms';
import type { RawCoding, RawReference } from '@/fhir';
import type { QuestionItem } from '@/questionnaire/model';
import type { TextOrMessage } from '@/ui';

export type InputOption = RawCoding & {
  /** A key of the icon registry. */
  icon?: string;
  disabled?: boolean;
  /** Makes the option the heading of these. */
  groupedOptions?: readonly RawCoding[];
  original?: unknown;
};

/** Texts by the key of the check that failed. */
export type ErrorMessages = Readonly<Record<string, TextOrMessage>>;

/** What any input may be given; each reads what it knows. */
export type InputProps = {
  /** Where the answer lies; a path that begins with a dot continues that of form and fieldset. */
  model: FieldPath;
  /** Milliseconds without a further change before the form gets the answer. */
  debounce?: number;
  validators?: Validators;
  /** Errors show only while it is set. */
  showValidation?: boolean;
  /** Holds for every input, set or not: leaving a field never shows its errors. */
  noErrorOnTouch?: boolean;
  messages?: ErrorMessages;
  disabled?: boolean;
  /** Of the element that shows the question. */
  labelId?: string;
  /** Of the element that shows the errors: for the input's `aria-describedby`. */
  errorsId?: string;
  /** Names the input where no element does. */
  questionText?: string;
  placeholder?: string;
  /** Hears each answer that a person gave, also the same one again. */
  onChange?: (value: unknown) => void;
  /** Further properties of the bound input; they win over those here. */
  controlProps?: Readonly<Record<string, unknown>>;

  options?: readonly InputOption[];
  valueSetReference?: RawReference;
  repeats?: boolean;
  creatable?: boolean;
  selectOnlyValue?: boolean;
  useOptions?: readonly InputOption[];
  /** The answer was taken over from earlier; giving it again confirms it. */
  confirmationRequired?: boolean;

  rows?: number;
  maxLength?: number;
  autoComplete?: string;
  autoFocus?: boolean;
  readOnly?: boolean;
  required?: boolean;
  showOptionalLabel?: boolean;
  unit?: RawCoding;
  rank?: number;
  defaultValue?: unknown;

  /** "futureonly", "pastonly" or "pastfuture". */
  timeRange?: string;
  /** The input starts with today's date. */
  defaultDate?: boolean;
  durationResolvedModel?: FieldPath;
  elapsedTimeResolvedModel?: FieldPath;

  numericSliderMin?: number;
  numericSliderMax?: number;
  numericSliderStep?: number;
  sliderMinLabel?: string;
  sliderMaxLabel?: string;
  image?: string;

  question?: QuestionItem;
  /** The path of the whole form. */
  form?: FieldPath;
  config?: Readonly<Record<string, unknown>>;
  /** Saves the response; lists call it once their dialog has closed. */
  handleAutoSave?: () => void;
};

export type FormInputProps = InputProps & {
  type: string;
  /** Names the frame around the input, so that a screen can scroll to it. */
  linkId?: string;
  wrapperClassName?: string;
  /** Shows one error. */
  errorComponent?: ElementType;
};
