import { useEffect, useEffectEvent } from 'react';
import { selectProfiles } from '@/core/appState';
import { useAppSelector, useAppStore } from '@/core/store';
import type { RawPatient } from '@/fhir';
import { selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import { resourcesOfType, selectUserPatient } from '../remoteData';
import { useClaimAfterSignIn } from './useClaimAfterSignIn';

/** Claims the device's Patient for the signed-in user, unless the server has confirmed that. */
export function PatientClaimer() {
  const { getState } = useAppStore();
  const claimPatient = useClaimAfterSignIn();
  // The bundle with the Patient is created for the plan of a region.
  const hasRegion = Boolean(useAppSelector(selectProvince));

  const claimOnce = useEffectEvent(async () => {
    try {
      const patients = resourcesOfType<RawPatient>(selectProfiles()(getState()), 'Patient');
      // If the account already has a Patient, a restore brings it onto the device.
      await claimPatient({ createsIfMissing: !selectUserPatient(patients) });
    } catch (error) {
      appLogger.warn(error, 'Failed to claim the Patient after the sign-in');
    }
  });
  useEffect(() => {
    if (hasRegion) void claimOnce();
  }, [hasRegion]);
  return null;
}

export default PatientClaimer;
