/*
 * Lets the user answer a question with immunizations. What is particular to them is gathered in
 * one `ResourceKind` object, with the endpoints, the shape, the conversions, the form and the
 * texts, while `ResourceListInput` holds the behaviour and reads that object.
 */
import { immunizationApi } from '@/core/endpoints';
import type { RawImmunization } from '@/fhir';
import type { InputProps } from '../inputProps';
import { ImmunizationForm } from './ImmunizationForm';
import { ImmunizationConverter, type ImmunizationValue } from './immunizationConverter';
import {
  immunizationFormMessages,
  immunizationListMessages as messages,
} from './immunizationMessages';
import { ResourceListInput } from './ResourceListInput';
import { conceptShape, textOfConcept } from './resourceFields';
import type { ResourceKind } from './resourceKind';

/**
 * Defined outside the component, so that every render passes the same object. Each `accessor` in
 * `columns` has to be a property of what `fhirToAnswer` returns, because the table looks the cells
 * up by that name; a wrong one would only give empty cells.
 */
const immunizations: ResourceKind<RawImmunization, ImmunizationValue> = {
  api: {
    name: 'immunization',
    // Wrapped, unlike the other three calls, because the endpoint takes named search parameters
    // and not the bare patient.
    search: (patient) => immunizationApi.search({ patient }),
    create: immunizationApi.post,
    replace: immunizationApi.putById,
    remove: immunizationApi.delete,
  },
  shape: { vaccineCode: conceptShape, date: 'string', note: [{ text: 'string' }] },
  columns: [
    { title: messages.immunizations, accessor: 'immunization' },
    { title: immunizationFormMessages.note, accessor: 'note' },
  ],
  // Uses the vaccine code alone, so two immunizations with the same code get the same text even if
  // their dates differ.
  checkButtonContentExtractor: ({ vaccineCode }) => textOfConcept(vaccineCode),
  fhirToAnswer: ImmunizationConverter.fromFhirToImmunizationAnswer,
  toFhir: ImmunizationConverter.toFhir,
  applyChanges: ImmunizationConverter.applyChanges,
  ResourceForm: ImmunizationForm,
  messagesOverride: {
    dialogTitle: messages.immunizationsList,
    selectedText: messages.selectedImmunizationsText,
    noneSelected: messages.noImmunizationsSelected,
    noneListed: messages.noImmunizationsListed,
    selectionInstructions: messages.immunizationSelectionInstructions,
    addSelectFromList: messages.addSelectFromList,
  },
};

/**
 * `kind` comes after the spread, so the props can't replace it.
 */
export const ImmunizationListInput = (props: InputProps) => (
  <ResourceListInput {...props} kind={immunizations} />
);
