import { AllergyIntolerance } from './base/allergyIntolerance';
import { Bundle } from './base/bundle';
import { DocumentManifest } from './base/documentManifest';
import { Procedure } from './base/procedure';
import type { RawResource } from './base/raw';
import type { Resource } from './base/resource';
import { Patient } from './people/patient';
import { CarePlan } from './plans/carePlan';
import { PlanDefinition } from './plans/planDefinition';
import { Questionnaire } from './questionnaires/questionnaireRecord';
import { QuestionnaireResponse } from './questionnaires/questionnaireResponse';
import { Task } from './tasks/task';

/** The wrapper of each type of resource. Nothing inside this folder imports it. */
export const ALL_WRAPPER_CLASSES: Partial<Record<string, new (raw: RawResource) => Resource>> = {
  AllergyIntolerance,
  Bundle,
  CarePlan,
  DocumentManifest,
  Patient,
  PlanDefinition,
  Procedure,
  Questionnaire,
  QuestionnaireResponse,
  Task,
};
