/*
 * Puts together the start page of the vaccine section from the banner, the user's status, a
 * symptom summary and lists of link cards. The cards come from `hubCards`, and the app variant and
 * the query string decide which of them appear. The status card is loaded on demand, and only when
 * there is something it could show.
 */
import { useEffect, useEffectEvent } from 'react';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { parseQuery } from '@/core/query';
import { LazyComponent, useRouter } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { pickBestFeedItem, useFeedQuery } from '@/feed';
import { SymptomSummaryCard } from '@/selfcheck/history';
import { selectAppFacts, selectAudience } from '@/state';
import { Container } from '@/ui';
import { priorityGroupQuery } from '../results/resultQueries';
import { HomeBar, VaccineScreen } from '../VaccineScreen';
import { VaccinesGate } from '../VaccinesGate';
import { vaccineMessages } from '../vaccineMessages';
import { HubBanner } from './HubBanner';
import { hubCards } from './hubCards';
import { LinkCards } from './LinkCards';

export { GridContainer, PaddedSectionHeader } from './LinkCards';

// Lazy: the card needs the facts library and Luxon, which the links don't wait for.
const loadStatusCard = () => import('./VaccineStatusCard');

/**
 * Decides only whether loading the card is worthwhile. Stored facts need not include a
 * vaccination, so the card can still render nothing after it has loaded.
 */
function YourStatus() {
  const audience = useAppSelector(selectAudience);
  const facts = useAppSelector(selectAppFacts);
  const feedItem = pickBestFeedItem(useFeedQuery(priorityGroupQuery).data, audience);
  if (!feedItem && facts.length === 0) return null;
  return <LazyComponent loadComponent={loadStatusCard} feedItem={feedItem} hideLoading />;
}

/**
 * Shows the screening card alone unless the query string sets `showAll`, which adds the other
 * three cards after it.
 */
function YourItems() {
  const { showAll } = parseQuery(useRouter().location.search);
  const { screening, screeningForOther, appointment, adverseEvents } = hubCards;
  const cards = showAll ? [screening, screeningForOther, appointment, adverseEvents] : [screening];
  return <LinkCards heading={vaccineMessages.yourItemsHeader} cards={cards} />;
}

function Resources() {
  const logEvent = useLogEvent();
  // The click handler needs a hook and so cannot be part of the constant. It is added to a copy,
  // which leaves the shared `hubCards.faq` unchanged.
  const faq = { ...hubCards.faq, onClick: () => logEvent(AnalyticsEventName.vaccineFaqViewed) };
  const cards = runtimeConfig.isEVApp
    ? [hubCards.immunizationPlan, faq, hubCards.provincialInfo]
    : [faq, hubCards.regionalInfo];
  return <LinkCards heading={vaccineMessages.vaccineResourcesHeader} cards={cards} />;
}

function Hub() {
  const logEvent = useLogEvent();
  // The effect event sees the current `logEvent` without being a dependency, so a new `logEvent`
  // on a later render does not log a second view.
  const logView = useEffectEvent(() => logEvent(AnalyticsEventName.vaccineHomePageViewed));
  // `void` discards the result of the call, because React would take a returned value for a
  // cleanup function.
  useEffect(() => void logView(), []);

  return (
    <VaccineScreen title={vaccineMessages.vaccinesHeader} header={<HomeBar />}>
      <HubBanner />
      <Container.Wide>
        <YourStatus />
        <SymptomSummaryCard isVaccineSymptoms />
        {!runtimeConfig.isEVApp && <YourItems />}
        <Resources />
        <LinkCards
          heading={vaccineMessages.healthProfessionalResourceTitle}
          cards={[hubCards.professionals]}
        />
      </Container.Wide>
    </VaccineScreen>
  );
}

/** The start screen of the vaccine section, with links to its other screens. */
export const VaccinesHubScreen = () => (
  <VaccinesGate>
    <Hub />
  </VaccinesGate>
);

export default VaccinesHubScreen;
