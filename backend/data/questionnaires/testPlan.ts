import {
  Identifier,
  PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  type RawCoding,
  type RawPlanDefinitionAction,
  Task,
} from '../../../src/fhir';
import { type Resource, searchReply } from '../../searchReply';
import { testModules } from './testModules';
import { testQuestionnaires } from './testQuestionnaires';

const { TaskTypes, inputCodes } = Task;
const ids = Object.keys(testQuestionnaires);

const taskInput = (code: RawCoding, reference: string) => ({
  url: PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  valueObject: { type: { coding: [code] }, valueReference: { reference } },
});

const questionnaireActions = Object.entries(testQuestionnaires).map(
  ([id, { title }]): RawPlanDefinitionAction => ({
    id,
    title,
    code: [TaskTypes.completeQuestionnaire],
    extension: [
      taskInput(inputCodes.questionnaireFamily, `QuestionnaireFamily/${id}`),
      // It needs the other module, whose result nobody asked for.
      taskInput(inputCodes.decisionSupportModule, 'DecisionSupportModule/household'),
    ],
  }),
);

const otherActions: RawPlanDefinitionAction[] = [
  { id: 'update-profile', title: 'Your profile', code: [TaskTypes.updateProfile] },
  { id: 'upload-file', title: 'Your documents', code: [TaskTypes.uploadFile] },
];

/** A plan with an action for each test questionnaire, under its id, and for other kinds of tasks. */
export const testPlan = searchReply(
  [
    {
      resourceType: 'PlanDefinition',
      id: 'test-plan',
      title: 'Test questionnaires',
      action: [...questionnaireActions, ...otherActions],
    },
  ],
  {
    QuestionnaireFamily: ids.map((id) => ({
      resourceType: 'QuestionnaireFamily',
      id,
      current: { reference: `Questionnaire/${id}` },
    })),
    Questionnaire: Object.entries(testQuestionnaires).map(([id, questionnaire]) => ({
      resourceType: 'Questionnaire',
      id,
      language: 'en',
      identifier: [
        { ...Identifier.questionnaireFamilyIdentifier, value: `QuestionnaireFamily/${id}` },
      ],
      ...questionnaire,
    })),
    DecisionSupportModule: testModules as Resource[],
  },
);
