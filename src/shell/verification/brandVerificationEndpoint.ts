const endpoints = new Map([
  ['VELMORA', 'omvVelmora'],
  ['EV', 'omvEV'],
  ['SOLVANE', 'trelvo2'],
]);

/** Names the app to which the link of a verification e-mail leads. */
export function brandVerificationEndpoint(brand = ''): string {
  return endpoints.get(brand) ?? 'webapp';
}
