/*
 * Shows the user's own status in detail: a picture, the status card and the advice. `useStatus`
 * supplies the data, and its `redStatus` selects the picture as well as the advice. `statusItem`
 * is picked from the feed and may be undefined; then the card is left out, while picture and
 * advice remain.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { Navigate } from 'react-router';
import { parseQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { BannerImage } from '@/shell/feedParts';
import { Screen } from '@/shell/frame';
import { BackButton, BsStyleButton, Divider, TopBar } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { RiskStatusCard, yourStatusMessages } from '../status';
import { ButtonColumn } from '../tracker/ButtonColumn';
import goingOut from './pictures/goingOut.svg?no-inline';
import stayingHome from './pictures/stayingHome.svg?no-inline';
import { StatusAdvice } from './StatusAdvice';
import { useStatus } from './useStatus';

const Banner = styled(BannerImage)(({ theme }) => ({
  maxWidth: 600,
  margin: theme.spacing(2, 'auto'),
}));

/** Shows the person's risk status with advice for the day. */
export function StatusDetailsScreen({ location }: ScreenProps) {
  const { isOwn, status } = useStatus();
  const { statusItem, statusLastUpdatedAt, redStatus } = status;
  // Only the presence of the `from` key counts, not its value. With it, the bar with the back
  // button is left out.
  const hasOrigin = 'from' in parseQuery(location.search);
  // These details are about the user. `YourStatusScreen` also shows the advice for somebody else.
  if (!isOwn) {
    // `replace` takes this entry out of the history; otherwise going back would open this screen
    // and redirect again. The query and the history state go along, so the target starts from the
    // same location data.
    return <Navigate to={`/yourstatus${location.search}`} state={location.state} replace />;
  }
  return (
    <Screen title={yourStatusMessages.statusPageRecommendationsHeader}>
      {!hasOrigin && (
        <TopBar>
          <BackButton />
        </TopBar>
      )}
      <Container component="main" maxWidth="md">
        <Banner
          bannerImage={redStatus ? stayingHome : goingOut}
          bannerText=""
          arWidth={600}
          arHeight={333}
        />
        {statusItem && statusLastUpdatedAt && <RiskStatusCard {...status} isViewDetails />}
        <Divider />
        <StatusAdvice redStatus={redStatus} />
        <ButtonColumn>
          <BsStyleButton bsStyle="primary" to="/yourstatus">
            <FormattedMessage {...commonMessages.continue} />
          </BsStyleButton>
        </ButtonColumn>
      </Container>
    </Screen>
  );
}

export default StatusDetailsScreen;
