/*
 * Describes the stored form of a patient with its contacts and links, in types only. Each field
 * declared here is optional, so readers must handle its absence.
 */
import type {
  RawAddress,
  RawAttachment,
  RawCodeableConcept,
  RawContactPoint,
  RawHumanName,
  RawReference,
  RawResource,
} from '../base/raw';

export type RawPatientLink = { other?: RawReference; type?: string };

export type RawPatientContact = {
  relationship?: RawCodeableConcept[];
  name?: RawHumanName;
  telecom?: RawContactPoint[];
  address?: RawAddress;
};

/**
 * RawRelatedPerson picks name, telecom, gender, birthDate and address from this type, so changing
 * one of these changes both.
 */
export type RawPatient = RawResource & {
  active?: boolean;
  name?: RawHumanName[];
  telecom?: RawContactPoint[];
  gender?: string;
  birthDate?: string;
  address?: RawAddress[];
  maritalStatus?: RawCodeableConcept;
  photo?: RawAttachment[];
  contact?: RawPatientContact[];
  communication?: { language?: RawCodeableConcept; preferred?: boolean }[];
  generalPractitioner?: RawReference[];
  managingOrganization?: RawReference;
  link?: RawPatientLink[];
};
