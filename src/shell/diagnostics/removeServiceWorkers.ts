/** Unregisters the service workers of older app versions, which would go on serving old code. */
export async function removeServiceWorkers(
  onFailure: (error: unknown) => void = () =>
    console.log('Failed to get service worker registrations.'),
): Promise<void> {
  // Browsers lack this property where service workers are unsupported or the page is not in a
  // secure context. The call below would then throw and be reported as a failure.
  if (!('serviceWorker' in navigator)) return;
  try {
    const registrations = await navigator.serviceWorker.getRegistrations();
    if (registrations.length === 0) console.log('No existing service workers found.');
    for (const registration of registrations) {
      const isGone = await registration.unregister();
      console.log(
        isGone
          ? 'Servicer worker successfully unregistered.'
          : 'Could not unregister service worker. It may have already been unregistered.',
      );
    }
  } catch (error) {
    // Passed on instead of rethrown, so that callers can go on to reload.
    onFailure(error);
  }
}
