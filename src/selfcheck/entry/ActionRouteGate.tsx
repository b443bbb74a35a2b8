import { useState } from 'react';
import { Navigate } from 'react-router';
import { parseQuery } from '@/core/query';
import { type ScreenProps, useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectAskShareLocation, selectGeolocation, selectPostalCode } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { PlanActionScreen, selectOpenAction } from '../action';
import { locationScreenAddress, SHARE_LOCATION_URL } from './locationAddresses';

const { LOCATION_FIRST_ACTION_IDS, POSTAL_CODE_ONLY_ACTION_ID } = selfCheckConstants;

/** Whether to ask for the user's location before the action begins. Nobody is asked while answering. */
function useNeedsLocation(actionId: string): boolean {
  const mayAsk = useAppSelector(selectAskShareLocation);
  const postalCode = useAppSelector(selectPostalCode);
  const geolocation = useAppSelector(selectGeolocation);
  const { askLocationLater } = parseQuery(useRouter().location.search);
  const isOpen = useAppSelector(selectOpenAction) !== undefined;
  const isLocationKnown = Boolean(postalCode || geolocation);
  return (
    LOCATION_FIRST_ACTION_IDS.includes(actionId) &&
    mayAsk &&
    !isLocationKnown &&
    !askLocationLater &&
    !isOpen
  );
}

function GatedAction({ id }: { id: string }) {
  const { pathname, search } = useRouter().location;
  const needsLocation = useNeedsLocation(id);
  // Decided on the first render, so that nobody is redirected while answering.
  const [detour] = useState(
    () =>
      needsLocation &&
      locationScreenAddress(SHARE_LOCATION_URL, {
        target: pathname + search,
        isPostalCodeOnly: id === POSTAL_CODE_ONLY_ACTION_ID,
      }),
  );
  return detour ? <Navigate to={detour} replace /> : <PlanActionScreen id={id} />;
}

/** Some checks first ask for a location, unless it is known or the user does not want to be asked. */
export function ActionRouteGate({ match }: ScreenProps<{ id: string }>) {
  const { id } = match.params;
  return <GatedAction key={id} id={id} />;
}
