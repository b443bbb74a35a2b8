import type { RawReference } from '@/fhir';
import { moduleReference } from '@/fhir';
import { Module } from './module';
import { findModuleByCode, type Ruleset } from './ruleset';

type Modules = Map<string, { module: Ruleset; sources: string[] }>;
export type LoadModules = (references: RawReference[]) => Promise<readonly Ruleset[]>;

/**
 * Returns the requested modules and all modules whose results they read. Each module comes after
 * those that it reads. `exceptIf` may refer to any of `allModules`.
 */
export async function getAllWithDependencies(
  references: readonly RawReference[],
  loadModules: LoadModules,
  allModules: readonly Ruleset[] = [],
): Promise<Ruleset[]> {
  const modules: Modules = new Map();
  let missing = new Set(references.map(({ reference = '' }) => reference));

  while (missing.size > 0) {
    const loaded = await loadModules([...missing].map((reference) => ({ reference })));
    for (const module of loaded) {
      const reference = moduleReference(module.id);
      modules.set(reference, { module, sources: findSources(module, allModules) });
      missing.delete(reference);
    }
    if (missing.size > 0) {
      throw new Error(`Failed to load referenced modules: ${[...missing].join(',')}`);
    }
    const sources = [...modules.values()].flatMap((entry) => entry.sources);
    missing = new Set(sources.filter((source) => !modules.has(source)));
  }
  return sortByDependency(modules);
}

/**
 * Returns references to the modules whose results `module` reads. Includes those that the modules
 * in its `exceptIf` read, since `exceptIf` modules are evaluated together with `module`.
 */
function findSources(
  module: Ruleset,
  allModules: readonly Ruleset[],
  visited = new Set<Ruleset>(),
): string[] {
  if (visited.has(module)) return [];
  visited.add(module);
  const { exceptIf = [] } = module;
  const sources = Module.calculateDependencies(module).map(({ reference }) => reference);
  const exceptions = exceptIf.flatMap(({ code }) => findModuleByCode(allModules, code) ?? []);
  return [
    ...sources,
    ...exceptions.flatMap((exception) => findSources(exception, allModules, visited)),
  ];
}

function sortByDependency(modules: Modules): Ruleset[] {
  const placed = new Set<string>();
  while (placed.size < modules.size) {
    const before = placed.size;
    for (const [reference, { sources }] of modules) {
      if (sources.every((source) => placed.has(source))) placed.add(reference);
    }
    if (placed.size === before) {
      const left = [...modules].filter(([reference]) => !placed.has(reference));
      const ids = left.map(([, { module }]) => module.id);
      throw new Error(`Cannot break dependency cycle between modules ${ids.join(',')}`);
    }
  }
  return [...placed].flatMap((reference) => modules.get(reference)?.module ?? []);
}
