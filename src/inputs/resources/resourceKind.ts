import type { ComponentType } from 'react';
import type { RequestDescription } from '@/core/requests';
import type { RawReference, RawResource } from '@/fhir';
import type { Message } from '@/ui';
import type { Shape } from '@/vocabulary';

/** What an answer keeps of a resource; `reference` ties the two together. */
export type ResourceAnswer = { reference?: string; [field: string]: unknown };

export type ResourceFormProps<Resource, Value> = {
  /** Absent for a new one. */
  resource?: Resource;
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

/** All that is particular to one type of resource. `Value` is that of its form. */
export type ResourceKind<Resource extends RawResource, Value> = {
  api: ResourceApi;
  /** A record whose fields have another shape could not be shown or edited, and is left out. */
  shape: Shape;
  columns: readonly AnswerColumn[];
  /** The label of a resource's checkbox. */
  checkButtonContentExtractor: (resource: Resource) => string | undefined;
  fhirToAnswer: (resource: Resource) => ResourceAnswer;
  toFhir: (value: Value, subject: RawReference | undefined) => Resource | null;
  /** Lays what the form changed over a stored resource, which holds more than the form shows. */
  applyChanges: (stored: Resource, value: Value) => Resource;
  /** A new resource cannot be stored without a subject. */
  needsSubject?: boolean;
  ResourceForm: ComponentType<ResourceFormProps<Resource, Value>>;
  messagesOverride?: Partial<Record<OverridableText, Message>>;
};
