import type { ElementType } from 'react';
import type { FieldPath, Validators } from '@/core/forms';
import type { RawCoding, RawReference } from '@/fhir';
import type { QuestionItem } from '@/questionnaire/model';
import type { TextOrMessage } from '@/ui';

export type InputOption = RawCoding & {
  /** A key of the icon registry. */
  icon?: string;
  disabled?: boolean;
  /** Options that are listed below this option, which then serves as their heading. */
  groupedOptions?: readonly RawCoding[];
  original?: unknown;
};

/** Error messages, keyed by the name of the failing validator. */
export type ErrorMessages = Readonly<Record<string, TextOrMessage>>;

/** The props that any input may get. Each input reads only those that it supports. */
export type InputProps = {
  /**
   * Path of the answer. One that begins with a dot is relative to the surrounding form or fieldset.
   */
  model: FieldPath;
  /** Milliseconds without a further change before the form gets the answer. */
  debounce?: number;
  validators?: Validators;
  /** Whether to show errors. Screens usually set it after a failed attempt to continue. */
  showValidation?: boolean;
  /** Has no effect: inputs never show their errors just because the user left the field. */
  noErrorOnTouch?: boolean;
  messages?: ErrorMessages;
  disabled?: boolean;
  /** Id of the element that shows the question. */
  labelId?: string;
  /** Id of the element that shows the errors, for the input's `aria-describedby`. */
  errorsId?: string;
  /** Accessible name of the input when there is no `labelId`. */
  questionText?: string;
  placeholder?: string;
  /** Called with each answer that the user gives, even an unchanged one. */
  onChange?: (value: unknown) => void;
  /** Additional props for the input component. They override the other props of the same name. */
  controlProps?: Readonly<Record<string, unknown>>;

  options?: readonly InputOption[];
  valueSetReference?: RawReference;
  repeats?: boolean;
  creatable?: boolean;
  selectOnlyValue?: boolean;
  useOptions?: readonly InputOption[];
  /** The answer was copied from an earlier response. Giving the same answer again confirms it. */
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
  /** Fills in today's date if the answer is empty. */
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
  /** Saves the response. `ResourceListInput` calls this function when its dialog closes. */
  handleAutoSave?: () => void;
};

export type FormInputProps = InputProps & {
  type: string;
  /**
   * Becomes the id of the element around the input, with the suffix "-noFocus", so that a screen
   * can scroll to it.
   */
  linkId?: string;
  wrapperClassName?: string;
  /** Component that renders each error message. */
  errorComponent?: ElementType;
};
