// Plain FHIR JSON as it is stored and sent. Nearly all of it is optional, because stored
// records come from several generations of the standard and of the app.

export type RawPeriod = { start?: string; end?: string };

export type RawQuantity = {
  value?: number;
  comparator?: string;
  unit?: string;
  system?: string;
  code?: string;
};

export type RawCoding = {
  code?: string;
  display?: string;
  system?: string;
  version?: string;
  userSelected?: boolean;
  extension?: RawExtension[];
};

export type RawCodeableConcept = { coding?: RawCoding[]; text?: string };

export type RawIdentifier = {
  use?: string;
  type?: RawCodeableConcept;
  system?: string;
  value?: string;
  period?: RawPeriod;
  assigner?: RawReference;
};

export type RawReference = {
  reference?: string;
  display?: string;
  type?: string;
  identifier?: RawIdentifier;
};

export type RawHumanName = {
  use?: string;
  text?: string;
  family?: string;
  given?: string[];
  prefix?: string[];
  suffix?: string[];
  period?: RawPeriod;
};

export type RawAddress = {
  use?: string;
  type?: string;
  text?: string;
  line?: string[];
  city?: string;
  district?: string;
  state?: string;
  postalCode?: string;
  country?: string;
  period?: RawPeriod;
};

export type RawContactPoint = {
  system?: string;
  value?: string;
  use?: string;
  rank?: number;
  period?: RawPeriod;
  extension?: RawExtension[];
};

export type RawAttachment = {
  contentType?: string;
  data?: string;
  url?: string;
  size?: number;
  hash?: string;
  title?: string;
  creation?: string;
  extension?: RawExtension[];
};

export type RawAnnotation = {
  authorReference?: RawReference;
  authorString?: string;
  time?: string;
  text?: string;
};

export type RawTiming = {
  event?: string[];
  repeat?: {
    boundsPeriod?: RawPeriod;
    boundsDuration?: RawQuantity;
    count?: number;
    duration?: number;
    durationUnit?: string;
    frequency?: number;
    period?: number;
    periodUnit?: string;
    dayOfWeek?: string[];
    timeOfDay?: string[];
    when?: string[];
    offset?: number;
  };
  code?: RawCodeableConcept;
  extension?: RawExtension[];
};

export type RawSampledData = {
  origin?: RawQuantity;
  period?: number;
  dimensions?: number;
  data?: string;
};

// An extension, a task's input or an answer carries its value under one of these keys.
export type RawValues = {
  valueString: string;
  valueBoolean: boolean;
  valueInteger: number;
  valuePositiveInt: number;
  valueDecimal: number;
  valueCode: string;
  valueUri: string;
  valueDate: string;
  valueDateTime: string;
  valueInstant: string;
  valueTime: string;
  valueCoding: RawCoding;
  valueCodeableConcept: RawCodeableConcept;
  valuePeriod: RawPeriod;
  valueTiming: RawTiming;
  valueQuantity: RawQuantity;
  valueReference: RawReference;
  valueIdentifier: RawIdentifier;
  valueHumanName: RawHumanName;
  valueAddress: RawAddress;
  valueContactPoint: RawContactPoint;
  valueAttachment: RawAttachment;
  valueSampledData: RawSampledData;
  // Not part of the FHIR standard: stored questionnaires contain this misspelt key.
  valueCodableConcept: RawCodeableConcept;
  // Not part of the FHIR standard: the value is a whole JSON object.
  valueObject: object;
};

export type RawExtension = { url?: string; extension?: RawExtension[] } & Partial<RawValues>;

export type Extensible = { extension?: RawExtension[] };

export type RawResource = {
  resourceType?: string;
  id?: string;
  meta?: { lastUpdated?: string; created?: string; versionId?: string };
  language?: string;
  extension?: RawExtension[];
  identifier?: RawIdentifier[];
};
