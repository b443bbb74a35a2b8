import url from './pictures/headers/laboratory.svg?no-inline';

/** The laboratory partner's name beside the maker's. */
export const carnWellSolvaneLogo = url;
