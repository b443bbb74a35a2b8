import { useEffect, useEffectEvent } from 'react';
import { selectProfiles } from '@/core/appState';
import { useAppSelector, useAppStore } from '@/core/store';
import type { RawPatient } from '@/fhir';
import { selectOrganizationPatientReferences, selectProvince } from '@/state';
import { appLogger } from '@/vocabulary';
import { useEnsureBundle } from '../bundle';
import { resourcesOfType, selectUserPatient, useClaimPatient } from '../remoteData';

/** Claims the device's Patient for the signed-in user, unless the server has confirmed that. */
export function PatientClaimer() {
  const { getState } = useAppStore();
  const ensureBundle = useEnsureBundle();
  const { claim } = useClaimPatient();
  // The bundle with the Patient is created for the plan of a region.
  const hasRegion = Boolean(useAppSelector(selectProvince));

  const claimPatient = useEffectEvent(async () => {
    const patients = resourcesOfType<RawPatient>(selectProfiles()(getState()), 'Patient');
    try {
      // If the account already has a Patient, a restore brings it onto the device.
      if (!selectUserPatient(patients)) await ensureBundle();
      await claim(selectOrganizationPatientReferences(getState()));
    } catch (error) {
      appLogger.warn(error, 'Failed to claim the Patient after the sign-in');
    }
  });
  useEffect(() => {
    if (hasRegion) void claimPatient();
  }, [hasRegion]);
  return null;
}

export default PatientClaimer;
