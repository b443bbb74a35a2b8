/*
 * Lays out a hub with a disclaimer and two fixed links, to the self-assessment and to the symptom
 * tracker. It reads no feature flags or other state from the store itself, so both links are
 * present on each render.
 */
import { PageHeaderBar } from '@/shell/appBar';
import { navigationMessages } from '@/shell/navigationMessages';
import { Container } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures, trackerCardMessages } from '../status';
import { CheckLink } from './CheckLink';
import { UsageDisclaimer } from './UsageDisclaimer';

export const MakerHub = () => (
  <>
    <PageHeaderBar message={navigationMessages.selfCheck} />
    <Container.Basic as="main">
      <UsageDisclaimer />
      <CheckLink
        to="/selfCheck/selfAssessment"
        picture={checkInPictures.selfAssessment}
        title={selfCheckMessages.selfAssessmentHeader}
        description={selfCheckMessages.selfCheckDescription}
      />
      <CheckLink
        to="/selfCheck/symptomTracker"
        picture={checkInPictures.symptomTracker}
        title={commonMessages.symptomTracker}
        description={trackerCardMessages.symptomTrackerDescription}
      />
    </Container.Basic>
  </>
);
