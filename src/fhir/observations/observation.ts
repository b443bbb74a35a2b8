/*
 * Wraps an Observation resource that holds either a test result or a statement about a member, and
 * offers static builders for both uses. The builders write the codes, extensions and related
 * entries that the getters look for, so the two sides have to change together. Classification runs
 * in two steps: the interpretation code settles whether it counts as a COVID test, then the
 * observation code tells PCR from rapid tests. The code tables come from observationCodes and
 * testCodes and are exposed again as static members.
 */
import { codedConcept, getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import { Identifier } from '../base/identifier';
import { readLocalTime } from '../base/localTime';
import { extensionProperty, objectProperty } from '../base/properties';
import type {
  RawAddress,
  RawCodeableConcept,
  RawCoding,
  RawPeriod,
  RawReference,
  RawResource,
} from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import * as codes from './observationCodes';
import * as tests from './testCodes';

/**
 * Status and interpretation are not narrowed to the known codes, so resources with other values
 * fit the type and the getters have to cope with them.
 */
export type RawObservation = RawResource & {
  status?: string;
  code?: RawCodeableConcept;
  subject?: RawReference;
  context?: RawReference;
  basedOn?: RawReference[];
  performer?: RawReference[];
  issued?: string;
  effectiveDateTime?: string;
  effectivePeriod?: RawPeriod;
  interpretation?: RawCodeableConcept;
  comment?: string;
  valueInteger?: number;
  valueString?: string;
  valueCodeableConcept?: RawCodeableConcept;
  related?: { type?: string; target?: RawReference }[];
};

/**
 * The parts of a member that buildTrelvoManager needs: enough for a reference, plus the
 * organisation that becomes a second performer.
 */
type Member = { resourceType?: string; id?: string; managingOrganization?: RawReference };

/**
 * Shared templates. The builders clone them, because an edit to one raw observation would
 * otherwise change the code of later ones.
 */
const ObservationCode = {
  toastRating: codedConcept('toast-rating', 'Toast Rating'),
  happiness: codedConcept('happiness', 'Happiness'),
  trelVoCategory: codedConcept('trelVoCategory', 'Category'),
  trelVoManager: codedConcept('trelVoManager', 'Manager'),
  occupation: codedConcept('occupation', 'Occupation'),
};

/**
 * Written by buildJZCObservation and matched by photoReferences, hence one constant for both.
 */
const derivedFromType = 'derived-from';
const codeOf = ({ code }: { code: string }) => code;
/**
 * Number of whole minutes since the epoch, from milliseconds. 10:00:30 and 10:00:59 give the same
 * number.
 */
const minuteOf = (time: number) => Math.floor(time / 60_000);

/** Mostly a test result; also a member's manager or category in an organisation. */
export class Observation extends withProperties(
  DomainResource<RawObservation>,
  [
    'valueInteger',
    'valueString',
    'effectiveDateTime',
    'comment',
    'status',
    'issued',
    'subject',
    'context',
  ],
  {
    managerType: extensionProperty(codes.OBSERVATION_MANAGER_TYPE_EXT_URL, 'valueString'),
    testNumber: extensionProperty(codes.OBSERVATION_TEST_NUMBER_EXT_URL, 'valueString'),
    address: objectProperty<RawAddress | undefined>(codes.OBSERVATION_ADDRESS_EXT_URL),
    collectionMethod: extensionProperty(codes.OBSERVATION_COLLECTION_METHOD_EXT_URL, 'valueString'),
    clinicianReading: extensionProperty(codes.OBSERVATION_CLINICIAN_READING_EXT_URL, 'valueCoding'),
  },
) {
  static readonly resourceType = 'Observation';
  static readonly ObservationCode = ObservationCode;
  static readonly ObservationCategory = { survey: codedConcept('survey', 'Survey') };
  static readonly InterpretationCode = tests.InterpretationCode;
  static readonly pcrTestCodes = tests.pcrTestCodes;
  static readonly allRapidTestCodes = tests.allRapidTestCodes;
  static readonly rapidTestCodes = tests.rapidTestCodes;

  static readonly getRapidTestTypeDisplay = tests.getRapidTestTypeDisplay;
  static readonly getRapidTestSpecimenDisplay = tests.getRapidTestSpecimenDisplay;
  static readonly buildRapidTestCode = tests.buildRapidTestCode;
  static readonly buildRapidTestCodeDisplay = tests.buildRapidTestCodeDisplay;
  static readonly buildRapidTestCoding = tests.buildRapidTestCoding;

  /**
   * Knows the four rapid test results: "POS" gives "Positive", while "PRESPOS" gives undefined.
   */
  static getJzcInterpretationDisplay(code: string | undefined): string | undefined {
    return tests.InterpretationCode.rapidTestResults.find((result) => result.code === code)
      ?.display;
  }

  /**
   * Rapid tests come first and PCR last. The array is new at each call, so sorting it leaves the
   * shared tables alone.
   */
  static getAllCovidTests() {
    return [...tests.allRapidTestCodes, ...tests.pcrTestCodes];
  }

  static getCovidTestCodes(): string[] {
    return Observation.getAllCovidTests().map(codeOf);
  }

  static getAllRapidTestCodes(): string[] {
    return tests.allRapidTestCodes.map(codeOf);
  }

  /**
   * Codes of the short list of three combinations, in contrast to getAllRapidTestCodes.
   */
  static getRapidTestCodes(): string[] {
    return tests.rapidTestCodes.map(codeOf);
  }

  /**
   * Returns the raw resource, not the wrapper. The wrapper is needed in between because
   * managerType is an extension, which its setter writes. The manager is listed before the
   * organisation; without an organisation, the empty array disappears in `flat()` and leaves no
   * gap in the list.
   */
  static buildTrelvoManager(
    subject: Member,
    manager: Referable,
    managerType?: string,
  ): RawObservation {
    const observation = new Observation({
      subject: Reference.to(subject),
      status: codes.ObservationStatus.final,
      code: structuredClone(ObservationCode.trelVoManager),
      performer: [Reference.to(manager), subject.managingOrganization ?? []].flat(),
      effectivePeriod: { start: new Date().toISOString() },
    });
    if (managerType) observation.managerType = managerType;
    return observation.resource;
  }

  /**
   * Stores the reference of the category as the code of the value, where categoryReference reads
   * it again. The period has a start but no end, so the category stays in effect until an end is
   * added.
   */
  static buildTrelvoCategory(subject: Referable, category: Referable): RawObservation {
    const { reference, display } = Reference.to(category);
    return {
      subject: Reference.to(subject),
      status: codes.ObservationStatus.final,
      code: structuredClone(ObservationCode.trelVoCategory),
      valueCodeableConcept: {
        coding: [{ system: codes.TRELVO_CATEGORY_VALUE_SYSTEM, code: reference, display }],
        text: display,
      },
      effectivePeriod: { start: new Date().toISOString() },
    };
  }

  /** Builds the Observation for a rapid test of the JZC consortium. */
  static buildJZCObservation(
    subject: RawReference,
    interpretation: RawCodeableConcept,
    reportedBy: codes.ReportType,
    issued: string,
    coding: RawCoding,
    performer?: RawReference,
    derivedFrom?: RawReference,
    collectionMethod?: codes.CollectionMethod,
  ): Observation {
    // Without a performer the subject counts as having done the test. `related` is left out
    // entirely if there is no source document, which makes photoReferences undefined instead of
    // empty.
    const observation = new Observation({
      identifier: [{ system: Identifier.jzcObservationCodes.system }],
      status: codes.ObservationStatus.final,
      code: { coding: [coding] },
      subject,
      performer: [performer ?? subject],
      interpretation,
      issued,
      ...(derivedFrom && { related: [{ type: derivedFromType, target: derivedFrom }] }),
    });
    // Both values are extensions, so they are set through the wrapper once the resource exists.
    observation.reportedBy = reportedBy;
    if (collectionMethod) observation.collectionMethod = collectionMethod;
    return observation;
  }

  /** The category that `buildTrelvoCategory` has stored as the observation's value. */
  get category(): RawCodeableConcept | undefined {
    return this.resource.valueCodeableConcept;
  }

  get categoryReference(): string | undefined {
    return getCFC(this.category);
  }

  get observationType(): string | undefined {
    return getCFC(this.resource.code);
  }

  /**
   * The first reference as a string, unlike the property of the same name on MedicationRequest,
   * which is the list of references.
   */
  get basedOn(): string | undefined {
    return this.resource.basedOn?.[0]?.reference;
  }

  /**
   * The bare code, not the stored concept. The test getters below compare against it.
   */
  get interpretation(): string | undefined {
    return getCFC(this.resource.interpretation);
  }

  /**
   * Null means that this is not a manager observation, undefined that it is one without a person
   * among its performers. Filtering by type is needed because buildTrelvoManager may also list an
   * organisation.
   */
  get performerManager(): RawReference | null | undefined {
    if (this.observationType !== getCFC(ObservationCode.trelVoManager)) return null;
    return this.resource.performer?.find((performer) =>
      ['Patient', 'RelatedPerson'].includes(Reference.getResourceType(performer) ?? ''),
    );
  }

  /** Who reported the observation. The resource stores a string, or a coding with the code. */
  get reportedBy(): string | undefined {
    const value = Extension.getExtensionValue<string | RawCoding>(
      this.resource,
      codes.OBSERVATION_REPORTED_BY_EXT_URL,
    );
    return typeof value === 'string' ? value : value?.code;
  }

  /**
   * Writes the string form; the getter understands the coding form as well.
   */
  set reportedBy(valueString: string | undefined) {
    Extension.setExtension(this.resource, {
      url: codes.OBSERVATION_REPORTED_BY_EXT_URL,
      valueString,
    });
  }

  /**
   * Accepts a wider set than isCovidTest, with PRESPOS and TNP added. The result of the test
   * decides, not its kind, and an observation without an interpretation gives false.
   */
  get isCarnWellTest(): boolean {
    return tests.InterpretationCode.carnwellTestResults.some(
      (result) => getCFC(result) === this.interpretation,
    );
  }

  get isCovidTest(): boolean {
    return tests.InterpretationCode.rapidTestResults.some(
      ({ code }) => code === this.interpretation,
    );
  }

  get isPcr(): boolean {
    return this.isCovidTest && this.observationType === codes.CovidTestCode.PCR;
  }

  /**
   * The observation code must be a full pair such as "nasal-roche"; a device code alone doesn't
   * match.
   */
  get isRapidTest(): boolean {
    return (
      this.isCovidTest && tests.allRapidTestCodes.some(({ code }) => code === this.observationType)
    );
  }

  /**
   * Undefined if the resource has no related entries, an empty array if none of them is a photo.
   * Entries without a target are dropped before their type is read.
   */
  get photoReferences(): RawReference[] | undefined {
    return this.resource.related
      ?.flatMap(({ type, target }) => (type === derivedFromType && target ? target : []))
      .filter((target) => Reference.getResourceType(target) === 'DocumentReference');
  }

  /** Compares whole minutes. The start minute counts as in effect, the end minute does not. */
  isInEffect(at: string | { valueOf(): number } = Date.now()): boolean {
    // Texts go through readLocalTime, while a Date or a Luxon DateTime supplies its milliseconds
    // through valueOf.
    const minute = minuteOf(typeof at === 'string' ? readLocalTime(at) : at.valueOf());
    const { start, end } = this.resource.effectivePeriod ?? {};
    // A missing bound is open, so an observation without a period is in effect at any time.
    return (
      (!start || minute >= minuteOf(readLocalTime(start))) &&
      (!end || minute < minuteOf(readLocalTime(end)))
    );
  }
}

/**
 * Function form of the getter, which can be passed directly to `filter` or `some`.
 */
export function isCarnWellTestResult(observation: Observation): boolean {
  return observation.isCarnWellTest;
}

export function isCovidTestResult(observation: Observation): boolean {
  return observation.isCovidTest;
}
