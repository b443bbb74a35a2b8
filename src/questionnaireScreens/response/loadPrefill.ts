/**
 * Loads `prefillResponse` on demand, because it contains the rule language and the units, which
 * most questionnaires do not need.
 */
export const loadPrefill = () => import('./prefillResponse');
