import type { ComponentType } from 'react';
import type { IntlShape } from 'react-intl';
import type { RawEnableWhen } from '@/fhir';
import type { Message, TextOrMessage } from '@/ui';
import type { FormValidation } from './formValidations';

export type FormOption = {
  value: string | boolean;
  label: string | Message;
  /** For names that the catalogues hold under another id, or not at all. */
  localLabel?: (intl: IntlShape) => string | undefined;
};

/** What the control of a question is, and what it is given. */
export type FormControl = {
  /** One of the kit's `FormFieldType` values, or "display" for a text without an answer. */
  inputType: string;
  options?: readonly FormOption[];
  placeholder?: string | Message;
  maxLength?: number;
};

/** One question of a declarative form. */
export type FormQuestion = {
  /** Where the answer lies in the form: keys joined by dots, digits for the entry of a list. */
  name: string;
  /** By which conditions know the question, if not by its name. */
  linkId?: string;
  /** A text is read as markdown. */
  label?: string | Message;
  /** Checked in their order; the first that fails tells its error. */
  validations?: readonly FormValidation[];
  componentProps?: FormControl;
  layoutProps?: {
    /** In sixths of the row; a field takes the whole row by itself. */
    columnSpan?: number;
    /** Frames a group. */
    groupBorders?: boolean;
  };
  helpText?: TextOrMessage;
  /** Make the question a group. */
  subQuestions?: readonly FormQuestion[] | null;
  /** The group is answered as often as the person likes. */
  repeatable?: boolean;
  enableWhen?: readonly RawEnableWhen[];
  /** Gives the question anew for the values that the form holds now. */
  computeDependencyProps?: DependencyRule;
  /** Draws the question in place of a field. */
  View?: ComponentType<FormQuestion>;
};

export type FormValues = Readonly<Record<string, unknown>>;

export type DependencyRule = (values: FormValues, question: FormQuestion) => FormQuestion | null;
