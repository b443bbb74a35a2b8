import { AllergyIntolerance } from './base/allergyIntolerance';
import { Bundle } from './base/bundle';
import { DocumentManifest } from './base/documentManifest';
import { Procedure } from './base/procedure';
import type { RawResource } from './base/raw';
import type { Resource } from './base/resource';
import { CareTeam } from './careTeams/careTeam';
import { Composition } from './documents/composition';
import { DocumentReference } from './documents/documentReference';
import { Immunization } from './medications/immunization';
import { MedicationAdministration } from './medications/medicationAdministration';
import { MedicationRequest } from './medications/medicationRequest';
import { MedicationStatement } from './medications/medicationStatement';
import { Observation } from './observations/observation';
import { Endpoint } from './organizations/endpoint';
import { Group } from './organizations/group';
import { Location } from './organizations/location';
import { Organization } from './organizations/organization';
import { Patient } from './people/patient';
import { Practitioner } from './people/practitioner';
import { PractitionerRole } from './people/practitionerRole';
import { RelatedPerson } from './people/relatedPerson';
import { CarePlan } from './plans/carePlan';
import { PlanDefinition } from './plans/planDefinition';
import { Questionnaire } from './questionnaires/questionnaireRecord';
import { QuestionnaireResponse } from './questionnaires/questionnaireResponse';
import { ProcedureRequest } from './requests/procedureRequest';
import { ReferralRequest } from './requests/referralRequest';
import { Task } from './tasks/task';
import { CodeSystem } from './terminology/codeSystem';
import { ValueSet } from './terminology/valueSet';
import { Appointment } from './visits/appointment';
import { Encounter } from './visits/encounter';
import { Schedule } from './visits/schedule';
import { Slot } from './visits/slot';

/** All wrapper classes by resource type. The first screen would become slow if it loaded them. */
export const ALL_WRAPPER_CLASSES: Partial<Record<string, new (raw: RawResource) => Resource>> = {
  AllergyIntolerance,
  Appointment,
  Bundle,
  CarePlan,
  CareTeam,
  CodeSystem,
  Composition,
  DocumentManifest,
  DocumentReference,
  Encounter,
  Endpoint,
  Group,
  Immunization,
  Location,
  MedicationAdministration,
  MedicationRequest,
  MedicationStatement,
  Observation,
  Organization,
  Patient,
  PlanDefinition,
  Practitioner,
  PractitionerRole,
  Procedure,
  ProcedureRequest,
  Questionnaire,
  QuestionnaireResponse,
  ReferralRequest,
  RelatedPerson,
  Schedule,
  Slot,
  Task,
  ValueSet,
};
