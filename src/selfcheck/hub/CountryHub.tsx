/*
 * Lays out the self-check hub in two variants, chosen by the app upgrade flag. Both show the
 * assessment card, the recommendation, the tracker and the symptom summary with test results, in
 * that order.
 */
import { useAppSelector } from '@/core/store';
import { AppBar, PageHeaderBar } from '@/shell/appBar';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectAppUpgrade } from '@/state';
import { Container, Divider } from '@/ui';
import { AudienceRecommendation } from '../entry';
import { HealthProfileTaskCard } from './HealthProfileTaskCard';
import { HubBanner } from './HubBanner';
import { HubSymptomSummary } from './HubSymptomSummary';
import { selectHasHealthProfile } from './hubFeatures';
import { SelfAssessmentCard } from './SelfAssessmentCard';
import { TrackerSection } from './TrackerSection';
import { UsageDisclaimer } from './UsageDisclaimer';

/**
 * The banner stands outside the container but inside `main`, so here `main` wraps both. The health
 * profile card exists only in this variant and depends on its own feature flag.
 */
function UpgradedHub() {
  const hasHealthProfile = useAppSelector(selectHasHealthProfile);
  return (
    <>
      <AppBar searchType="selfcheck" />
      <main>
        <HubBanner />
        <Container.Basic>
          <SelfAssessmentCard />
          <AudienceRecommendation />
          <TrackerSection />
          <HubSymptomSummary showTestResult />
          {hasHealthProfile && <HealthProfileTaskCard />}
        </Container.Basic>
      </main>
    </>
  );
}

/**
 * Nothing has to stand outside the container's margins here, so the container itself is the `main`
 * element.
 */
const ClassicHub = () => (
  <>
    <PageHeaderBar message={navigationMessages.selfCheck} />
    <Container.Basic as="main">
      <UsageDisclaimer />
      <SelfAssessmentCard />
      <AudienceRecommendation />
      <Divider />
      <TrackerSection />
      <HubSymptomSummary showTestResult />
    </Container.Basic>
  </>
);

export const CountryHub = () =>
  useAppSelector(selectAppUpgrade) ? <UpgradedHub /> : <ClassicHub />;
