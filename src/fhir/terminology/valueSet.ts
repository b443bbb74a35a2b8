/*
 * Ties the resource type name `ValueSet` to the behaviour inherited from `DomainResource`.
 */
import { DomainResource } from '../base/resource';

export class ValueSet extends DomainResource {
  static readonly resourceType = 'ValueSet';
}
