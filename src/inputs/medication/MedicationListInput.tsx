/*
 * Describes medication statements to the generic list input, which does the actual work. The
 * description covers how statements are searched and stored, which fields they must have in which
 * types, how they become answers and form values, and the texts to show. Saving an edit goes
 * through applyChanges, which also takes the stored statement, because the form shows only part of
 * it.
 */
import { medicationStatementApi } from '@/core/endpoints';
import type { RawMedicationStatement } from '@/fhir';
import type { InputProps } from '../inputProps';
import { ResourceListInput } from '../resources/ResourceListInput';
import { conceptShape, textOfConcept } from '../resources/resourceFields';
import type { ResourceKind } from '../resources/resourceKind';
import { MedicationStatementForm } from './MedicationStatementForm';
import { dosageShape } from './medicationDosageConverter';
import { medicationListMessages as messages } from './medicationMessages';
import {
  MedicationStatementConverter,
  type MedicationStatementValue,
} from './medicationStatementConverter';

/**
 * Built once at module level, so the list input gets the same object on each render. The dosage
 * part of the shape comes from the dosage converter, as it has to match the fields that the
 * converter reads.
 */
const medicationStatements: ResourceKind<RawMedicationStatement, MedicationStatementValue> = {
  api: {
    name: 'medicationStatement',
    // Only the search needs a wrapper, because the endpoint takes an object of parameters and not
    // the bare subject.
    search: (subject) => medicationStatementApi.search({ subject }),
    create: medicationStatementApi.create,
    replace: medicationStatementApi.putById,
    remove: medicationStatementApi.deleteById,
  },
  shape: {
    medicationCodeableConcept: conceptShape,
    effectivePeriod: { start: 'string', end: 'string' },
    note: [{ text: 'string' }],
    dosage: [dosageShape],
  },
  columns: [{ title: messages.medications, accessor: 'medication' }],
  checkButtonContentExtractor: (statement) => textOfConcept(statement.medicationCodeableConcept),
  fhirToAnswer: MedicationStatementConverter.fromFhirToMedicationAnswer,
  toFhir: MedicationStatementConverter.toFhir,
  applyChanges: MedicationStatementConverter.applyChanges,
  needsSubject: true,
  ResourceForm: MedicationStatementForm,
  messagesOverride: {
    dialogTitle: messages.medicationsList,
    selectedText: messages.selectedMedicationsText,
    noneSelected: messages.noMedicationsSelected,
    noneListed: messages.noMedicationsListed,
    selectionInstructions: messages.medicationSelectionInstructions,
    addSelectFromList: messages.addSelectFromList,
  },
};

/**
 * The kind comes after the spread, so the props cannot replace it.
 */
export const MedicationListInput = (props: InputProps) => (
  <ResourceListInput {...props} kind={medicationStatements} />
);
