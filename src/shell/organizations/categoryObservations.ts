import { Observation, type RawObservation, Reference } from '@/fhir';
import type { CategoryReference, GroupedCategories } from './categories';

export type ProfileItem = { title: string; details: string[] };

/** Returns the Observations among the resources, without those whose period has ended. */
export function observationsInEffect(resources: readonly unknown[] = []): Observation[] {
  return (resources as readonly RawObservation[])
    .filter((resource) => resource?.resourceType === 'Observation')
    .filter(({ effectivePeriod }) => !(Date.parse(effectivePeriod?.end ?? '') < Date.now()))
    .map((resource) => new Observation(resource));
}

/**
 * Maps category ids to categories. Skips Observations without a category, such as the occupation.
 */
export function categoriesOf(observations: readonly Observation[]): Map<string, CategoryReference> {
  return new Map(
    observations.flatMap(({ category, categoryReference: reference }) => {
      const id = Reference.getReferenceId(reference);
      if (!reference || !id || Reference.getResourceType(reference) !== 'TrelvoCategory') return [];
      return [[id, { display: category?.coding?.[0]?.display ?? category?.text, reference }]];
    }),
  );
}

/** Maps the id of each parent category to a list of the member's categories below that parent. */
export function categoryProfileItems(
  observations: readonly Observation[],
  groups: GroupedCategories,
): Record<string, ProfileItem> {
  const chosen = categoriesOf(observations);
  return Object.fromEntries(
    Object.entries(groups).flatMap(([parentId, { label: title = '', options }]) => {
      const details = options.filter(({ id }) => chosen.has(String(id))).map(({ label }) => label);
      return details.length > 0 ? [[parentId, { title, details }]] : [];
    }),
  );
}
