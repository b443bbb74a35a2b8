/*
 * Describes a bundle of resources and selects its entries by resource type.
 */
import type { RawResource } from './raw';
import { Resource } from './resource';

export type RawBundle = RawResource & {
  type?: string;
  total?: number;
  link?: { relation?: string; url?: string }[];
  entry?: { fullUrl?: string; resource?: RawResource }[];
};

export class Bundle extends Resource<RawBundle> {
  static readonly resourceType = 'Bundle';

  /**
   * Only resourceType is compared at run time; `R` is the caller's claim about the shape. Entries
   * without a resource are skipped, and a bundle without entries gives an empty array.
   */
  filterEntry<R extends RawResource = RawResource>(resourceType: string): R[] {
    const resources = this.resource.entry?.map(({ resource }) => resource) ?? [];
    return resources.filter((resource): resource is R => resource?.resourceType === resourceType);
  }
}
