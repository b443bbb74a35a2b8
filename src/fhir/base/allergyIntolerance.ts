/*
 * Defines a resource class and its category codes. The constant and the type derived from it share
 * a name, so one import serves for both.
 */
import { DomainResource } from './resource';

export const AllergyIntoleranceCategory = {
  food: 'food',
  medication: 'medication',
  environment: 'environment',
  biologic: 'biologic',
} as const;
export type AllergyIntoleranceCategory = keyof typeof AllergyIntoleranceCategory;

export class AllergyIntolerance extends DomainResource {
  static readonly resourceType = 'AllergyIntolerance';
}
