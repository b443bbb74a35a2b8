import type { ScreenProps } from '@/core/routing';
import { ActionRouteGate } from '@/selfcheck/entry/ActionRouteGate';
import { usePreloadVaccineResult } from '@/stats/vaccines';

/**
 * Renders an action. Preloads its vaccine result here, because `selfcheck/` may not import
 * `stats/`.
 */
export function ActionScreen(props: ScreenProps<{ id: string }>) {
  usePreloadVaccineResult(props.match.params.id);
  return <ActionRouteGate {...props} />;
}

export default ActionScreen;
