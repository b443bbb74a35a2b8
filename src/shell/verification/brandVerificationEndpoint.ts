const endpoints = new Map([
  ['VELMORA', 'omvVelmora'],
  ['EV', 'omvEV'],
  ['SOLVANE', 'trelvo2'],
]);

/** Returns the name of the app that the link in a verification e-mail must open. */
export function brandVerificationEndpoint(brand = ''): string {
  return endpoints.get(brand) ?? 'webapp';
}
