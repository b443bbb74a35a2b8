/*
 * Lays out the self-check hub around the latest recommendation, followed by a link to a check, the
 * symptom summary and, if its feature is on, the health profile. The app upgrade flag changes only
 * the header and the banner. The combined check-in flag selects the link and also the options of
 * the summary, so the two stay in step.
 */
import { styled } from '@mui/material/styles';
import { useAppSelector } from '@/core/store';
import { pickBestFeedItem, useRegionFeed } from '@/feed';
import { AppBar, PageHeaderBar } from '@/shell/appBar';
import { navigationMessages } from '@/shell/navigationMessages';
import { InfoCard } from '@/shell/widgets';
import { selectAppUpgrade, selectAudience } from '@/state';
import { Container, Divider, glyphs, InheritColourIcon, KitLink, KitText } from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures } from '../status';
import { CheckLink } from './CheckLink';
import { HubBanner } from './HubBanner';
import { HubSymptomSummary } from './HubSymptomSummary';
import { selectHasCombinedCheckIn, selectHasHealthProfile } from './hubFeatures';

const { COMBINED_CHECK_IN_LINK, SELF_ASSESSMENT_LINK, PROVINCE_HEALTH_PROFILE_LINK } =
  selfCheckConstants;

const DetailsLink = styled(KitLink)(({ theme }) => ({
  display: 'inline-flex',
  alignItems: 'center',
  gap: theme.spacing(1),
}));

/** A card with the recommendation that followed from the last check-in. */
function LatestRecommendation() {
  const audience = useAppSelector(selectAudience);
  const { data: items } = useRegionFeed('recommendation');
  // Picks one item of the region's feed for the user's audience. Without a match, the card keeps
  // its title and picture but has neither a description nor the link to the details.
  const recommendation = pickBestFeedItem(items, audience);
  return (
    <InfoCard
      appUpgrade
      iconOnRight
      iconSrc={checkInPictures.selfAssessment}
      titleText={selfCheckMessages.checkIn}
      descriptionText={recommendation?.title}
      customButton={
        recommendation && (
          <DetailsLink to="/recommendation?from=/selfcheck">
            <InheritColourIcon icon={glyphs.fileUser} />
            <KitText text={selfCheckMessages.viewRecommendationDetails} />
          </DetailsLink>
        )
      }
    />
  );
}

/**
 * Holds the props of `CheckLink` that differ between the two checks. The picture is the same for
 * both and is passed separately.
 */
const combinedCheckIn = {
  to: COMBINED_CHECK_IN_LINK,
  title: selfCheckMessages.combinedAssessmentHeader,
  description: selfCheckMessages.trackDaily,
};

const selfAssessment = {
  to: SELF_ASSESSMENT_LINK,
  title: selfCheckMessages.selfAssessmentHeader,
  description: selfCheckMessages.selfCheckDescription,
};

/**
 * The health profile link brings its own divider inside the condition, so no second line is left
 * under the summary when the feature is off.
 */
export function ProvinceHub() {
  const appUpgrade = useAppSelector(selectAppUpgrade);
  const hasCombinedCheckIn = useAppSelector(selectHasCombinedCheckIn);
  const hasHealthProfile = useAppSelector(selectHasHealthProfile);
  return (
    <>
      {appUpgrade ? (
        <AppBar searchType="selfcheck" />
      ) : (
        <PageHeaderBar message={navigationMessages.selfCheck} />
      )}
      <main>
        {appUpgrade && <HubBanner />}
        <Container.Basic>
          <LatestRecommendation />
          <Divider />
          <CheckLink
            {...(hasCombinedCheckIn ? combinedCheckIn : selfAssessment)}
            picture={checkInPictures.symptomTracker}
          />
          <Divider />
          <HubSymptomSummary
            showDivider
            filterSymptoms={hasCombinedCheckIn}
            showTestResult={hasCombinedCheckIn}
          />
          {hasHealthProfile && (
            <>
              <CheckLink
                to={PROVINCE_HEALTH_PROFILE_LINK}
                picture={checkInPictures.healthProfile}
                title={selfCheckMessages.healthProfile}
                description={selfCheckMessages.healthProfileDescription}
              />
              <Divider />
            </>
          )}
        </Container.Basic>
      </main>
    </>
  );
}
