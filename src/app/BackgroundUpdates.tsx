import { VaccineTierUpdater } from '@/selfcheck/vaccineTier';
import { BundleCreator } from '@/shell/bundle';

/** Updates what the device stores. Renders nothing. */
export const BackgroundUpdates = () => (
  <>
    <BundleCreator />
    <VaccineTierUpdater />
  </>
);
