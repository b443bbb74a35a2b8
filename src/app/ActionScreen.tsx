import type { ScreenProps } from '@/core/routing';
import { ActionRouteGate } from '@/selfcheck/entry/ActionRouteGate';
import { usePreloadVaccineResult } from '@/stats/vaccines';

/** The action screen, with the preloading of result screens that lie in a layer above its own. */
export function ActionScreen(props: ScreenProps<{ id: string }>) {
  usePreloadVaccineResult(props.match.params.id);
  return <ActionRouteGate {...props} />;
}

export default ActionScreen;
