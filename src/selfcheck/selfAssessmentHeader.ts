import { defineMessage } from 'react-intl';

/** Not defined in `selfCheckMessages`, so that the action screen need not load all of those. */
export const selfAssessmentHeader = defineMessage({
  id: 'omv.containers.selfCheck.selfAssessmentHeader',
  defaultMessage: 'Self-Assessment',
});
