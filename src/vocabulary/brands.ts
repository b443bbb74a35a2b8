/** The country's edition, the province's and the maker's own. */
export const Brand = { VELMORA: 'VELMORA', EV: 'EV', SOLVANE: 'SOLVANE' } as const;
export type Brand = keyof typeof Brand;
