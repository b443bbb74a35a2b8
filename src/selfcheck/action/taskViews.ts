import type { ComponentType } from 'react';
import { runtimeConfig } from '@/core/settings';
import { loadPrefill, type TaskViewProps } from '@/questionnaireScreens';
import { preloadMarkdownParser } from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { loadEntrySummary } from '../history';

type LoadTaskView = () => Promise<{ default: ComponentType<TaskViewProps> }>;

export const loadSubmit = () => import('./submitResponse');

/**
 * Adds the code of the submit to that of a view. If it is missing, the page reloads before the
 * questions show. After the questions, a reload would lose the answers.
 */
const withSubmit =
  (loadView: LoadTaskView): LoadTaskView =>
  async () => {
    const [view] = await Promise.all([loadView(), loadSubmit()]);
    return view;
  };

const loadAssessmentForm = withSubmit(async () => {
  const { FormBuilderTaskView } = await import('@/workflows/questionnaireForm');
  return { default: FormBuilderTaskView };
});

const loadViewOfType = withSubmit(() => import('./TaskViewOfType'));

/** Returns the lazy import of the view that shows the questions. Each view is a separate chunk. */
export function findViewLoader(actionId: string): LoadTaskView {
  const isCountryAssessment =
    runtimeConfig.isVelmoraApp && actionId === selfCheckConstants.SELF_ASSESSMENT_ACTION_ID;
  return isCountryAssessment ? loadAssessmentForm : loadViewOfType;
}

export const loadRiskStatusOnboarding = () => import('./onboarding/OnboardRiskStatus');

/** Preloads the code that is needed after the questions, when the network may be gone. */
export async function preloadAction(actionId: string): Promise<void> {
  // A failed import is reported later, by the screen that needs it.
  await Promise.allSettled([
    findViewLoader(actionId)(),
    actionId === selfCheckConstants.STATUS_CHECK_IN_ACTION_ID && loadRiskStatusOnboarding(),
    loadPrefill(),
    // Without the parser the advice shows as plain text, and its phone numbers are no links.
    preloadMarkdownParser(),
    import('../recommendation/RecommendationScreen'),
    import('../hub/SelfCheckHubScreen'),
    import('../yourStatus/YourStatusScreen'),
    loadEntrySummary(),
    import('../tracker/TrackerCompleteScreen'),
    import('../tracker/HealthProfileThankYouScreen'),
  ]);
}
