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

/** An action that asks a questionnaire and judges the answers. */
type Check = {
  actionId: string;
  title: string;
  type?: RawCodeableConcept;
  /** Its id is the questionnaire's own too. */
  family: string;
  questionnaire: Pick<RawQuestionnaire, 'item' | 'extension'>;
  /** The ids of the modules whose results count. */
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

/** A plan with everything that its actions need. */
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
