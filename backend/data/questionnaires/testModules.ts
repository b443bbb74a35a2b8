import { isYes, module } from '../selfCheck/rules';

/** The module `household` depends on the result of `isolate`. */
export const testModules = [
  module({
    id: 'isolate',
    display: 'Self-isolate',
    audience: 'self-isolate',
    when: [isYes('fever')],
  }),
  module({
    id: 'household',
    display: 'Tell your household',
    audience: 'tell-household',
    when: ["'DecisionSupportModule/isolate'|source gt 0"],
  }),
];
