import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { LocalForm } from '@/core/forms';
import { useResourceMutation } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { RequiredTextArea } from '@/inputs';
import { Screen } from '@/shell/frame';
import { DottingLoader } from '@/shell/widgets';
import { Alert, appCommonMessages, Button, Container } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { ScreenBanner, TitleBar } from '../feedWidgets';
import { kindnessAddMessages } from './kindnessAddMessages';
import { addKindnessResource } from './kindnessResources';
import { extendTrail } from './kindnessTrail';
import banner from './pictures/add.svg?no-inline';

const longestPost = 300;
const questionId = 'WoK-add-text';

const Column = styled(Container.Basic)(({ theme }) => ({
  marginBlock: theme.spacing(3),
  [`& #${questionId}`]: { marginBottom: theme.spacing(1.5), fontWeight: 'bold' },
}));

const Actions = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  gap: theme.spacing(2),
}));

function useDisclaimer(): string {
  const { formatMessage } = useIntl();
  const { MAKER_WEBSITE_URL } = runtimeConfig.settings;
  const name = formatMessage(commonMessages.companyName);
  const maker = MAKER_WEBSITE_URL ? `[${name}](${MAKER_WEBSITE_URL})` : name;
  return formatMessage(kindnessAddMessages.disclaimer, { maker });
}

/** The form for a post. It stays, with its text, until the server has the post. */
export function AddKindnessScreen({ location, history }: ScreenProps) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const disclaimer = useDisclaimer();
  const [addKindness, { loading, error }] = useResourceMutation(addKindnessResource);
  const [showValidation, setShowValidation] = useState(false);

  function post(value: unknown): void {
    const { text } = value as { text: string };
    addKindness({ variables: { input: { text } } }).then(
      () => {
        // Don't navigate if the user left while the post was being sent.
        if (history.location.key === location.key) {
          history.push('/kindness/add/result', extendTrail(location));
        }
        logEvent(AnalyticsEventName.wallOfKindnessSubmitted);
      },
      // Shown through the mutation's `error`.
      () => {},
    );
  }

  return (
    <Screen documentTitle={formatMessage(kindnessAddMessages.title)}>
      <TitleBar title={kindnessAddMessages.title} timesIcon />
      <main>
        <ScreenBanner src={banner} />
        <Column>
          <LocalForm name="kindness" onSubmit={post} onSubmitFailed={() => setShowValidation(true)}>
            <RequiredTextArea
              linkId="WoK-add"
              labelId={questionId}
              model=".text"
              text={kindnessAddMessages.description}
              subText={disclaimer}
              maxLength={longestPost}
              showValidation={showValidation}
            />
            <Actions>
              {error && !loading && (
                <Alert severity="error" message={kindnessAddMessages.postFailed} />
              )}
              <Button.Primary
                type="submit"
                text={appCommonMessages.submit}
                disabled={loading}
                endIcon={loading && <DottingLoader />}
              />
            </Actions>
          </LocalForm>
        </Column>
      </main>
    </Screen>
  );
}

export default AddKindnessScreen;
