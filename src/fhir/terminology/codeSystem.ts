/*
 * Ties the resource type name `CodeSystem` to the behaviour inherited from `DomainResource`.
 */
import { DomainResource } from '../base/resource';

export class CodeSystem extends DomainResource {
  static readonly resourceType = 'CodeSystem';
}
