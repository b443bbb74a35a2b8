import type { ComponentType } from 'react';
import type { IntlShape } from 'react-intl';
import type { RawEnableWhen } from '@/fhir';
import type { Message, TextOrMessage } from '@/ui';
import type { FormValidation } from './formValidations';

export type FormOption = {
  value: string | boolean;
  label: string | Message;
  /** Returns the translated label, for options whose `label` is not in the message catalogues. */
  localLabel?: (intl: IntlShape) => string | undefined;
};

/** The type of a question's input, and its settings. */
export type FormControl = {
  /** One of the kit's `FormFieldType` values, or "display" for a text without an answer. */
  inputType: string;
  options?: readonly FormOption[];
  placeholder?: string | Message;
  maxLength?: number;
};

/** Describes one question, or a group of questions, that the form builder renders. */
export type FormQuestion = {
  /**
   * Path of the answer in the form: keys joined by dots, and the index for an entry of an array.
   */
  name: string;
  /** Id by which the conditions of other questions refer to this one. Defaults to `name`. */
  linkId?: string;
  /** A string is parsed as Markdown. */
  label?: string | Message;
  /** Checked in this order. The error of the first one that fails is shown. */
  validations?: readonly FormValidation[];
  componentProps?: FormControl;
  layoutProps?: {
    /** Width in sixths of the row. Without it, the field fills the row. */
    columnSpan?: number;
    /** Adds a border around a group. */
    groupBorders?: boolean;
  };
  helpText?: TextOrMessage;
  /** The questions inside a group. Absent for a question that is not a group. */
  subQuestions?: readonly FormQuestion[] | null;
  /** The group is answered as often as the person likes. */
  repeatable?: boolean;
  enableWhen?: readonly RawEnableWhen[];
  /** Returns the question with its settings for the current values of the form. */
  computeDependencyProps?: DependencyRule;
  /** Component that renders the question instead of the default field. */
  View?: ComponentType<FormQuestion>;
};

export type FormValues = Readonly<Record<string, unknown>>;

export type DependencyRule = (values: FormValues, question: FormQuestion) => FormQuestion | null;
