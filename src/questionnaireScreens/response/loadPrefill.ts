/** Lazy: prefilling needs the rule language and the units, which most questionnaires don't. */
export const loadPrefill = () => import('./prefillResponse');
