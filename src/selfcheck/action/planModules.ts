import type { Ruleset } from '@/decision';
import { moduleReference, type RawReference, type RawResource } from '@/fhir';

const isModule = (resource: RawResource): resource is Ruleset & RawResource =>
  resource.resourceType === 'DecisionSupportModule' && typeof resource.id === 'string';

/** Returns the decision modules among the resources that came with a plan. */
export function planModules(related: readonly RawResource[]): Ruleset[] {
  return related.filter(isModule);
}

/** Returns the modules with these references, and leaves out those that are missing. */
export function findModules(
  modules: readonly Ruleset[],
  references: readonly RawReference[],
): Ruleset[] {
  const wanted = new Set(references.map(({ reference }) => reference));
  return modules.filter(({ id }) => wanted.has(moduleReference(id)));
}
