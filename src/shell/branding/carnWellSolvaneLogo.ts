import url from './pictures/headers/laboratory.svg?no-inline';

/** URL of the logo that shows the laboratory partner's name beside the maker's. */
export const carnWellSolvaneLogo = url;
