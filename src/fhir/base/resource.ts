import type { RawResource } from './raw';
import { Reference } from './reference';

/**
 * Wraps a FHIR resource and gives access to its data by named properties. Setters change the
 * wrapped object itself, so copy a cached resource before editing it.
 */
export class Resource<R extends RawResource = RawResource> {
  readonly resource: R;

  constructor(raw: R | Resource) {
    const resource = (raw instanceof Resource ? raw.resource : raw) as R;
    const { resourceType, name } = new.target as { resourceType?: string; name: string };
    if (!resourceType) throw new Error(`no static resourceType defined on ${name}`);
    checkResourceType(resource, resourceType);
    resource.resourceType ??= resourceType;
    this.resource = resource;
  }

  get resourceType(): string | undefined {
    return this.resource.resourceType;
  }

  get id(): string | undefined {
    return this.resource.id;
  }

  set id(id: string | undefined) {
    this.resource.id = id;
  }

  get reference(): string | undefined {
    return Reference.getReferenceUriString(this.resource);
  }

  get lastUpdated(): string | undefined {
    return this.resource.meta?.lastUpdated;
  }

  get created(): string | undefined {
    return this.resource.meta?.created;
  }

  toObject(): R {
    return this.resource;
  }

  /** Returns the whole resource as JSON. Never log it: it holds personal data. */
  toString(): string {
    return JSON.stringify(this.resource);
  }
}

export class DomainResource<R extends RawResource = RawResource> extends Resource<R> {}

export function checkResourceType(raw: unknown, type: string): void {
  if (raw === null || raw === undefined) throw new Error(`expected a ${type}, not null`);
  if (typeof raw !== 'object') throw new Error(`expected a ${type}, not a ${typeof raw}`);
  if (!('resourceType' in raw) || !raw.resourceType || raw.resourceType === type) return;
  throw new Error(`expected a ${type}, not a ${raw.resourceType}`);
}

export function isResourceType(raw: RawResource | null | undefined, type: string): boolean {
  return raw?.resourceType === type;
}
