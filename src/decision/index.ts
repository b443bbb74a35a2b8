export { ExpirationClass, ExpirationClassInfo } from './facts/expirationClass';
export { Fact, type FactValue, type RawFact, type StoredFact } from './facts/fact';
export { Facts } from './facts/facts';
export { factsToAnswers } from './facts/factsToAnswers';
export { IMPORTABLE_TYPES } from './facts/importableTypes';
export { importDecisionSupportResult } from './facts/importDecisionSupportResult';
export { importQnr } from './facts/importQnr';
export { importResource } from './facts/importResource';
export { importResponse } from './facts/importResponse';
export { parse } from './facts/parse';
export { type Question, sourceId } from './facts/question';
export { QuestionnaireItemAccessor } from './facts/questionnaireItemAccessor';
export { Timer } from './facts/timer';
export { transform } from './facts/transform';
export {
  filterFactsForContext,
  filterToApplicableFacts,
  type RunContext,
} from './modules/applicableFacts';
export { formatDSResult } from './modules/formatDSResult';
export { getAllWithDependencies } from './modules/getAllWithDependencies';
export { Module } from './modules/module';
export { type RawResult, Result } from './modules/result';
export type { Rule, Ruleset } from './modules/ruleset';
export { type ModuleLoaders, runModules } from './modules/runModules';
export { DslQuery } from './rules/dslQuery';
export { Person } from './rules/person';
export { dslLookup, getReferencesFromCode, splitCodeWithLookup } from './rules/ruleLookups';
