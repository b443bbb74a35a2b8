/*
 * Lets a person write a short post and send it to the Wall of Kindness. `LocalForm` hands accepted
 * input to `post` and refused input to `askForText`, which turns on the validation display and
 * moves the focus to the text area. A sent post leads to the result screen with the history trail
 * extended by one step, whereas a failed one leaves the form in place with an alert. Two refs hold
 * what rendering can't: the submit button for the focus, and a flag that admits one request at a
 * time.
 */
import { styled } from '@mui/material/styles';
import { useEffect, useRef, useState } from 'react';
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
/**
 * Serves as the label's id and in the selector of `Column`, so the question keeps its bold style
 * only while both use this constant.
 */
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
  // With a website in the settings, the name becomes a link in Markdown syntax. Otherwise the
  // plain name fills the sentence.
  const maker = MAKER_WEBSITE_URL ? `[${name}](${MAKER_WEBSITE_URL})` : name;
  return formatMessage(kindnessAddMessages.disclaimer, { maker });
}

/** The form for a new post. If sending fails, the form stays open and keeps the text. */
export function AddKindnessScreen({ location, history }: ScreenProps) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const disclaimer = useDisclaimer();
  const [addKindness, { loading, error }] = useResourceMutation(addKindnessResource);
  const [showValidation, setShowValidation] = useState(false);

  // After a failed request, the button gets back the focus that it lost while it was disabled.
  const submitButton = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    // The focus moves only if it rests on the body, so a person who has gone on to another element
    // is not pulled back.
    if (error && document.activeElement === document.body) submitButton.current?.focus();
  }, [error]);

  // Finds the text area through the button's `form`, so `RequiredTextArea` needs no ref for it.
  function askForText(): void {
    setShowValidation(true);
    submitButton.current?.form?.querySelector('textarea')?.focus();
  }

  // `loading` disables the button one render late, and a post cannot be taken back.
  const isPosting = useRef(false);
  async function post(value: unknown): Promise<void> {
    if (isPosting.current) return;
    // Stays true after a success, so the same post cannot be sent again while the screen changes.
    // Only a failure opens the way for another try.
    isPosting.current = true;
    const { text } = value as { text: string };
    try {
      await addKindness({ variables: { input: { text } } });
    } catch {
      // The form shows the mutation's `error`, so it is not handled here.
      isPosting.current = false;
      // Without this return, a failed post would go on to the result screen and be logged as
      // submitted.
      return;
    }
    // Don't navigate if the user left while the post was being sent.
    if (history.location.key === location.key) {
      // A person who came from the wall has a trail of 1 here, so the result screen gets 2.
      // Without a trail, the count stays undefined.
      history.push('/kindness/add/result', extendTrail(location));
    }
    // Logged even if the user has left the form, since the request has succeeded by now.
    logEvent(AnalyticsEventName.wallOfKindnessSubmitted);
  }

  return (
    <Screen documentTitle={formatMessage(kindnessAddMessages.title)}>
      <TitleBar title={kindnessAddMessages.title} timesIcon />
      <main>
        <ScreenBanner src={banner} />
        <Column>
          <LocalForm name="kindness" onSubmit={post} onSubmitFailed={askForText}>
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
                ref={submitButton}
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
