/** Imported lazily, because most questionnaires do not need its rule language and units. */
export const loadPrefill = () => import('./prefillResponse');
