/*
 * Wraps a raw immunization record so that the listed fields can be used as properties; `notGiven`
 * and `primarySource` are not in that list and stay reachable through `resource`.
 */
import type { RawAnnotation, RawCodeableConcept, RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';

export type RawImmunization = RawResource & {
  status?: string;
  notGiven?: boolean;
  primarySource?: boolean;
  patient?: RawReference;
  vaccineCode?: RawCodeableConcept;
  date?: string;
  note?: RawAnnotation[];
};

export class Immunization extends withProperties(
  DomainResource<RawImmunization>,
  ['status', 'patient', 'vaccineCode', 'date', 'note'],
  {},
) {
  static readonly resourceType = 'Immunization';
}
