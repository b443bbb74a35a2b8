/** It brings the rule language and the units, which most questionnaires open without. */
export const loadPrefill = () => import('./prefillResponse');
