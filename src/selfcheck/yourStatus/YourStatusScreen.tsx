/*
 * Shows the user's own status with its buttons, or the advice from a check-in for somebody else.
 * `useStatus` decides which: `isOwn` selects the card or a button to the user's own status, and
 * `otherAdvice` is set only when `isOwn` is false. Notices and load failures appear above that
 * content, and the link to the test results stands below it in both cases.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import { defineMessages, FormattedMessage } from 'react-intl';
import { PageHeaderBar } from '@/shell/appBar';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { useRestoreOnOpen } from '@/shell/remoteData';
import { LoadFailure } from '@/shell/widgets';
import { Alert, BodyText, BsStyleButton, LoadingStatus } from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { RecommendationText } from '../recommendation/RecommendationText';
import { selfCheckMessages } from '../selfCheckMessages';
import { RiskStatusCard, trackerCardMessages } from '../status';
import { TestResultsLink } from './TestResultsLink';
import { useStatus } from './useStatus';

const messages = defineMessages({
  loadFailed: {
    id: 'omv.containers.yourstatus.loadFailed',
    defaultMessage: 'Your status can’t be loaded right now. Check your network connection.',
  },
  adviceForOther: {
    id: 'omv.containers.yourstatus.adviceForOther',
    defaultMessage:
      'This advice is for the person whose answers you gave. Your own status has not changed.',
  },
});

const Column = styled(Container)(({ theme }) => ({ marginBlock: theme.spacing(3) }));

const Box = styled('div')(({ theme }) => ({
  marginTop: theme.spacing(2),
  padding: theme.spacing(2),
  border: `1px solid ${theme.palette.grey[300]}`,
  borderRadius: 5,
}));

const ButtonRow = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: theme.spacing(2),
  marginTop: theme.spacing(2),
}));

/**
 * An unknown status leaves nothing to share, so just the check-in button is shown, aligned to the
 * start. With a known status there are two buttons, centred. The check-in link is extended with
 * `&`, so the constant must already contain a query string.
 */
const StatusButtons = ({ isKnown }: { isKnown: boolean }) => (
  <ButtonRow style={{ justifyContent: isKnown ? 'center' : 'flex-start' }}>
    <BsStyleButton
      bsStyle="primary"
      to={`${selfCheckConstants.STATUS_CHECK_IN_LINK}&from=/yourstatus`}
    >
      <FormattedMessage {...trackerCardMessages.symptomTrackerSolvaneButton} />
    </BsStyleButton>
    {isKnown && (
      <BsStyleButton to="/selfcheck/share">
        <FormattedMessage {...selfCheckMessages.shareStatus} />
      </BsStyleButton>
    )}
  </ButtonRow>
);

/** The screen with the risk status, which members of an organisation show at its door. */
export function YourStatusScreen() {
  // The hook reports a failure only when it has no item to show, so an item that is still
  // available is never accompanied by `LoadFailure`. A `notice` also suppresses that message,
  // which keeps the screen to one warning. `refetch` becomes the retry action. The card is
  // rendered even without a `statusItem`, and then presents the status as unknown.
  const { isOwn, status, otherAdvice, notice, isLoading, hasFailed, refetch } = useStatus();
  useRestoreOnOpen();
  return (
    <Screen title={navigationMessages.yourStatus} tab={BottomTab.YourStatus}>
      <LoadingStatus loading={isLoading} />
      <PageHeaderBar message={navigationMessages.yourStatus} />
      <main>
        <Column maxWidth="md">
          {notice && <Alert severity="warning" message={notice} />}
          {hasFailed && !notice && <LoadFailure message={messages.loadFailed} retry={refetch} />}
          {otherAdvice && (
            <>
              <BodyText light text={messages.adviceForOther} />
              <RecommendationText item={otherAdvice} />
            </>
          )}
          {isOwn ? (
            <Box>
              <RiskStatusCard {...status} showViewDetails />
              <StatusButtons isKnown={status.statusItem !== undefined} />
            </Box>
          ) : (
            <ButtonRow>
              <BsStyleButton to="/yourstatus">
                <FormattedMessage {...navigationMessages.yourStatus} />
              </BsStyleButton>
            </ButtonRow>
          )}
        </Column>
        <TestResultsLink />
      </main>
    </Screen>
  );
}

export default YourStatusScreen;
