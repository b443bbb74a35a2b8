import { styled } from '@mui/material/styles';
import { type ReactNode, useEffect, useRef } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { useRouter } from '@/core/routing';
import type { RawPlanDefinition } from '@/fhir';
import { aboveSubmitFooter } from '@/questionnaireScreens';
import { Screen } from '@/shell/frame';
import { HeaderBar, Heading1, PlanActionExitButton } from '@/ui';
import { commonMessages, selfCheckConstants } from '@/vocabulary';
import { selfAssessmentHeader } from '../selfAssessmentHeader';
import { readActionQuery } from './actionAddress';
import { actionMessages } from './actionMessages';

const { SELF_ASSESSMENT_ACTION_ID, SYMPTOM_TRACKER_ACTION_ID } = selfCheckConstants;

// A Map, because `actionId` comes from the URL and an object would also find "constructor".
const titles = new Map<string, MessageDescriptor>([
  [SELF_ASSESSMENT_ACTION_ID, selfAssessmentHeader],
  [SYMPTOM_TRACKER_ACTION_ID, commonMessages.symptomTracker],
]);

const ActionScreen = styled(Screen)(aboveSubmitFooter);

type Props = {
  actionId: string;
  /** The code of the task's type, once it is known. */
  taskType?: string;
  planDefinition?: RawPlanDefinition;
  children: ReactNode;
};

/** Renders the title of an action, its exit button and its content. */
export function ActionFrame({ actionId, taskType, planDefinition, children }: Props) {
  const intl = useIntl();
  const titleOfType = actionMessages[taskType === 'update-profile' ? 'profile' : 'questionnaire'];
  const title = titles.get(actionId) ?? titleOfType;
  const content = useRef<HTMLDivElement>(null);
  const { from, page } = readActionQuery(useRouter().location.search);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page starts at its top.
  useEffect(() => {
    content.current?.scrollTo({ top: 0 });
  }, [page]);

  return (
    <ActionScreen title={title} ref={content} id="actionContentWrapper">
      <HeaderBar>
        <PlanActionExitButton
          actionId={actionId}
          planDefinition={planDefinition}
          to={from ?? '/'}
          timesIcon
          aria-label={
            actionId === SYMPTOM_TRACKER_ACTION_ID
              ? intl.formatMessage(actionMessages.closeSymptomTracker)
              : undefined
          }
        />
        <Heading1 text={title} />
      </HeaderBar>
      <main>{children}</main>
    </ActionScreen>
  );
}
