/*
 * Handles the moment an action is opened: it logs the view and, for a redirect action, shows the
 * page in the in-app browser and then leaves the screen. `redirectUrlOf` decides what counts as a
 * redirect, and `useActionWork` asks it too, so that no task is opened for one.
 */
import { useEffect, useEffectEvent } from 'react';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { parseQuery } from '@/core/query';
import { leaveScreen, useAppDispatch } from '@/core/store';
import {
  PlanDefinitionAction,
  type RawPlanDefinition,
  type RawPlanDefinitionAction,
  Task,
} from '@/fhir';
import { appLogger } from '@/vocabulary';

/** The URL that an action opens instead of asking anything. */
export function redirectUrlOf(action: RawPlanDefinitionAction | undefined): string | undefined {
  const model = action && new PlanDefinitionAction(action);
  if (!model?.isOfType(Task.TaskTypes.redirect)) return undefined;
  const url = model.getTaskInput(Task.inputCodes.redirectUrl)?.valueString;
  // A URL with another scheme gives undefined, so its action is treated like one without a
  // redirect.
  return url && /^https?:/i.test(url) ? url : undefined;
}

/**
 * Logs that an action was opened, once its plan has loaded, and opens the URL of a redirect action.
 */
export function useActionOpened(
  actionId: string,
  planDefinition: RawPlanDefinition | undefined,
): void {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();

  const open = useEffectEvent(async () => {
    const action = planDefinition?.action?.find(({ id }) => id === actionId);
    logEvent(AnalyticsEventName.actionViewed, {
      planDefinitionReference: `PlanDefinition/${planDefinition?.id}`,
      actionId,
      from: parseQuery(window.location.search).from ?? undefined,
    });
    const url = redirectUrlOf(action);
    if (!url) return;
    await nativeBridge.inAppBrowser
      .open({ url })
      .catch((error) => appLogger.warn(error, 'The page of an action could not be opened'));
    dispatch(leaveScreen());
  });

  // The effect depends on this flag and not on the plan, so a newer plan neither logs the view
  // again nor reopens the page.
  const isKnown = planDefinition !== undefined;
  useEffect(() => {
    if (isKnown) void open();
  }, [isKnown]);
}
