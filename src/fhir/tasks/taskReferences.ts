/**
 * Holds fixed references to resources that the task code recognizes by comparing whole strings.
 * Three of the tracker families are keys of the icon table, and `isHealthHistory` compares a plan
 * with the reference below. The type before the slash is part of the value, so a bare id would not
 * match.
 */
export const TrackerQnrFamily = {
  woundReportQnrFamily: 'QuestionnaireFamily/e2583848-8b19-406f-b3ad-08bf8e5c523c',
  photoTrackerQnrFamily: 'QuestionnaireFamily/747b0d75-65f3-44ce-be72-0c731d80afd3',
  painTrackerQnrFamily: 'QuestionnaireFamily/8b5ee546-2912-4d5d-8cdc-7605fbfa42a7',
  dischargeTrackerQnrFamily: 'QuestionnaireFamily/1d86d268-a63f-4e59-bee1-effaa452993b',
  babyMovementTrackerQnrFamily: 'QuestionnaireFamily/2d8642fb-98e8-4433-b90c-5c2097945b6a',
} as const;

// Tasks of this plan count as health history.
export const VirtualCheckupPlandef = 'PlanDefinition/8472daa2-b5d5-44f3-ae9e-c41063d59e1b';

/**
 * `as const` makes the list a readonly tuple of literal types, so code that tries to add or
 * replace an entry does not compile.
 */
export const trelVoWorkModuleReferences = [
  'DecisionSupportModule/daf84575-9cfd-47ee-8047-9693ca2fe920',
  'DecisionSupportModule/37f801a4-db3c-4dbc-884f-6a18f2fa5fa0',
  'DecisionSupportModule/1de495f6-e6fc-4514-bfb7-1f20c8dfd808',
  'DecisionSupportModule/2b2e1baa-5b80-4c07-9acb-ad15f98fbdb7',
] as const;
