import type { ComponentType } from 'react';
import type { RequestDescription } from '@/core/requests';
import type { RawReference, RawResource } from '@/fhir';
import type { Message } from '@/ui';
import type { Shape } from '@/vocabulary';

/**
 * The fields of a resource that are copied into the answer. `reference` identifies the resource.
 */
export type ResourceAnswer = { reference?: string; [field: string]: unknown };

export type ResourceFormProps<Resource, Value> = {
  /** Undefined in the form for a new resource. */
  resource?: Resource;
  /** What the form held when it was last closed, to go on with. */
  draft?: Value;
  /** Called with the form's value when the form is unmounted. */
  onClose: (value: Value) => void;
  submitting?: boolean;
  onSubmit: (value: Value) => void;
  onCancelClick: () => void;
};

export type ResourceApi = {
  /** Prefix of the request names. */
  name: string;
  search: (subject: string) => RequestDescription;
  create: (resource: object) => RequestDescription;
  replace: (id: string, resource: object) => RequestDescription;
  remove: (id: string) => RequestDescription;
};

export type AnswerColumn = { title: Message; accessor: string };

type OverridableText =
  | 'addNewButton'
  | 'addSelectFromList'
  | 'cancelButton'
  | 'confirmButton'
  | 'dialogTitle'
  | 'noneListed'
  | 'noneSelected'
  | 'selectedText'
  | 'selectionInstructions';

/**
 * Everything that differs between the types of resources. `Value` is the value of the type's form.
 */
export type ResourceKind<Resource extends RawResource, Value> = {
  api: ResourceApi;
  /**
   * Expected types of the fields. Resources that do not match are left out of the list, because the
   * form could not show or edit them.
   */
  shape: Shape;
  columns: readonly AnswerColumn[];
  /** The label of a resource's checkbox. */
  checkButtonContentExtractor: (resource: Resource) => string | undefined;
  fhirToAnswer: (resource: Resource) => ResourceAnswer;
  toFhir: (value: Value, subject: RawReference | undefined) => Resource | null;
  /**
   * Applies the form's changes to a stored resource, and keeps the fields that the form does not
   * show.
   */
  applyChanges: (stored: Resource, value: Value) => Resource;
  /** Whether a new resource can only be stored with a subject. */
  needsSubject?: boolean;
  ResourceForm: ComponentType<ResourceFormProps<Resource, Value>>;
  messagesOverride?: Partial<Record<OverridableText, Message>>;
};
