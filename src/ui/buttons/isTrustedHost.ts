/** Sites that may learn where a visitor came from: the province's public-health information. */
const trustedHosts = ['health.estrevale.example'];

/** A host is its name and, where the address has one, its port. */
export function isTrustedHost(address: string | undefined): boolean {
  if (!address) return false;
  try {
    return trustedHosts.includes(new URL(address).host);
  } catch {
    return false;
  }
}
