import { Bundle } from './base/bundle';
import type { RawResource } from './base/raw';
import type { Resource } from './base/resource';

/** The wrapper of each type of resource. Nothing inside this folder imports it. */
export const ALL_WRAPPER_CLASSES: Partial<Record<string, new (raw: RawResource) => Resource>> = {
  Bundle,
};
