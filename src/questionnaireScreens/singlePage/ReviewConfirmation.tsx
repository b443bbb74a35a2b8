import { useIntl } from 'react-intl';
import { LabelledQuestionInput } from '@/inputs';
import { appCommonMessages, BodyText, SectionTitle } from '@/ui';
import { singlePageMessages } from './singlePageMessages';

/**
 * Checkbox with which the person confirms the answers before submitting. The questionnaire's form
 * also holds the value of this checkbox.
 */
export function ReviewConfirmation({ showValidation }: { showValidation: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <SectionTitle title={appCommonMessages.review} showDivider />
      <BodyText text={singlePageMessages.review} />
      <LabelledQuestionInput
        model=".reviewed"
        linkId="reviewed"
        type="checkbox"
        questionText={formatMessage(appCommonMessages.review)}
        options={[{ display: formatMessage(singlePageMessages.reviewed), code: 'reviewed' }]}
        required
        showValidation={showValidation}
      />
    </>
  );
}
