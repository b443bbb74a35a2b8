/*
 * Finds the Patient that `selectUserPatient` picks from the first cached bundle fragment; without
 * a bundle, that function receives undefined.
 */
import type { ResourceClient } from '@/core/query';
import { Bundle, type Patient, type RawPatient } from '@/fhir';
import { selectUserPatient } from './selectUserPatient';

/** The user's own Patient in the device's bundle. */
export function devicePatient(client: ResourceClient): Patient | undefined {
  const [bundle] = client.readBundleFragments();
  return selectUserPatient(bundle && new Bundle(bundle).filterEntry<RawPatient>('Patient'));
}
