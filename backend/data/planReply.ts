import type { Ruleset } from '@/decision';
import {
  Identifier,
  PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  type RawCodeableConcept,
  type RawCoding,
  type RawPlanDefinitionAction,
  type RawQuestionnaire,
  Task,
} from '@/fhir';
import { type Resource, type SearchReply, searchReply } from '../searchReply';
import type { Locale } from './text';

const { TaskTypes, inputCodes } = Task;

/** An action with a questionnaire, and with the decision modules that assess its answers. */
type Check = {
  actionId: string;
  title: string;
  type?: RawCodeableConcept;
  /** Id of the questionnaire, and of the QuestionnaireFamily that names its current version. */
  family: string;
  questionnaire: Pick<RawQuestionnaire, 'item' | 'extension'>;
  /** Ids of the decision modules whose results the action reports. */
  modules?: string[];
};

type Plan = {
  id: string;
  title: string;
  locale: Locale;
  checks: Check[];
  modules: Ruleset[];
  otherActions?: RawPlanDefinitionAction[];
};

const taskInput = (code: RawCoding, reference: string) => ({
  url: PLAN_DEFINITION_ACTION_TASK_INPUT_EXT_URL,
  valueObject: { type: { coding: [code] }, valueReference: { reference } },
});

const toAction = ({ actionId, title, family, modules = [], ...check }: Check) => ({
  id: actionId,
  title,
  code: [check.type ?? TaskTypes.completeQuestionnaire],
  extension: [
    taskInput(inputCodes.questionnaireFamily, `QuestionnaireFamily/${family}`),
    ...modules.map((id) =>
      taskInput(inputCodes.decisionSupportModule, `DecisionSupportModule/${id}`),
    ),
  ],
});

/**
 * Builds the reply to the search for plans: the plan with its questionnaires and decision modules.
 */
export function planReply({
  id,
  title,
  locale,
  checks,
  modules,
  otherActions = [],
}: Plan): SearchReply {
  return searchReply(
    [
      {
        resourceType: 'PlanDefinition',
        id,
        title,
        action: [...checks.map(toAction), ...otherActions],
      },
    ],
    {
      QuestionnaireFamily: checks.map(({ family }) => ({
        resourceType: 'QuestionnaireFamily',
        id: family,
        current: { reference: `Questionnaire/${family}` },
      })),
      Questionnaire: checks.map(({ family, title: checkTitle, questionnaire }) => ({
        resourceType: 'Questionnaire',
        id: family,
        title: checkTitle,
        language: locale,
        identifier: [
          { ...Identifier.questionnaireFamilyIdentifier, value: `QuestionnaireFamily/${family}` },
        ],
        ...questionnaire,
      })),
      DecisionSupportModule: modules as Resource[],
    },
  );
}
