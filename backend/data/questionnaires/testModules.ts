import type { Ruleset } from '../../../src/decision';
import { CODING_SYSTEM_AUDIENCE } from '../../../src/fhir';

const audience = (code: string, display: string) => [
  { system: CODING_SYSTEM_AUDIENCE, code, display },
];

/** The second reads what the first has found. */
export const testModules: Ruleset[] = [
  {
    resourceType: 'DecisionSupportModule',
    id: 'isolate',
    name: 'isolate',
    display: 'Self-isolate',
    outputType: 'label',
    code: audience('self-isolate', 'Self-isolate'),
    rules: [
      {
        code: "'fever'|syncId|optional|latest|value",
        triggerOperator: 'truthy',
        weight: 1,
        stringOutType: 'fixed',
        stringOut: 'Stay home',
      },
    ],
  },
  {
    resourceType: 'DecisionSupportModule',
    id: 'household',
    name: 'household',
    display: 'Tell your household',
    outputType: 'label',
    code: audience('tell-household', 'Tell your household'),
    rules: [
      {
        code: "'DecisionSupportModule/isolate'|source gt 0",
        triggerOperator: 'truthy',
        weight: 1,
        stringOutType: 'fixed',
        stringOut: 'Tell the people you live with',
      },
    ],
  },
];
