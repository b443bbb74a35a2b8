import { useAppSelector } from '@/core/store';
import { selectContentStatus, selectProvince } from '@/state';
import { usePlanDefinitionBundle } from './usePlanDefinitionBundle';

/** Creates the device's offline bundle if there is none, and sends it if the server lacks it. */
export function BundleCreator() {
  usePlanDefinitionBundle(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
    true,
  );
  return null;
}
