import { defineMessage } from 'react-intl';

/** Apart from `selfCheckMessages`, of which the action screen needs nothing else. */
export const selfAssessmentHeader = defineMessage({
  id: 'omv.containers.selfCheck.selfAssessmentHeader',
  defaultMessage: 'Self-Assessment',
});
