import type { MouseEvent } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { safeAppPath } from '@/core/safety';
import { leaveScreen, push, useAppDispatch } from '@/core/store';
import { Reference } from '@/fhir';
import { linkMessages } from '../messages/linkMessages';
import { RoundBackButton } from './RoundBackButton';

type Props = {
  actionId?: string;
  /** PlanDefinition of the action, as a resource, a reference object or a reference string. */
  planDefinition?: Parameters<typeof Reference.getReferenceUriString>[0];
  to?: string;
  /** Called instead of going back. Ignored when `to` is set. */
  onClick?: (event: MouseEvent) => void;
  timesIcon?: boolean;
  'aria-label'?: string;
};

/** A back button that logs the exit from an action before it leaves the screen. */
export function PlanActionExitButton(props: Props) {
  const { actionId, planDefinition, to, onClick, timesIcon, 'aria-label': label } = props;
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const dispatch = useAppDispatch();

  const leave = (event: MouseEvent) => {
    logEvent(AnalyticsEventName.actionExited, {
      planDefinitionReference: planDefinition && Reference.getReferenceUriString(planDefinition),
      actionId,
      from: window.location.pathname + window.location.search,
    });
    if (to) dispatch(push(safeAppPath(to)));
    else if (onClick) onClick(event);
    else dispatch(leaveScreen());
  };

  return (
    <RoundBackButton
      onClick={leave}
      timesIcon={timesIcon}
      aria-label={label ?? formatMessage(linkMessages.backToPreviousPage)}
    />
  );
}
