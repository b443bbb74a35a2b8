import { selfCheckConstants } from '@/vocabulary';

const prefilledActionIds: readonly string[] = [
  selfCheckConstants.FACT_PREFILL_ACTION_ID,
  selfCheckConstants.VACCINE_SCREENING_ACTION_ID,
  selfCheckConstants.HEALTH_PROFILE_ACTION_ID,
];

/** Whether the questionnaire of the action opens with the person's earlier answers. */
export function isPrefilledAction(actionId: string): boolean {
  return prefilledActionIds.includes(actionId);
}
