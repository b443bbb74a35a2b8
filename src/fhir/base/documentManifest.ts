/*
 * Adds only a static type name to what DomainResource provides.
 */
import { DomainResource } from './resource';

export class DocumentManifest extends DomainResource {
  static readonly resourceType = 'DocumentManifest';
}
