/*
 * Builds the card for the symptom tracker from two independent facts: whether the tracker was done
 * today and which edition is running. The first switches both the description and the button text
 * to their redo versions. The second sets the region label and, until the tracker is done, extends
 * the description. The link depends only on the screen that shows the card.
 */
import { FormattedMessage } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { feedRegionLabel } from '@/shell/feedParts';
import { InfoCard } from '@/shell/widgets';
import { selectAppUpgrade } from '@/state';
import { commonMessages, selfCheckConstants } from '@/vocabulary';
import { checkInPictures } from './checkInPictures';
import { trackerCardMessages } from './trackerCardMessages';
import { useIsTrackerDoneToday } from './useIsTrackerDoneToday';
import { useRefreshLocation } from './useRefreshLocation';

export type TrackerCardProps = {
  /**
   * Makes the button secondary, but does not remove it.
   */
  noPrimaryButtons?: boolean;
  /** The card is on the self-check screen, not on the home screen. */
  fromSelfCheck?: boolean;
};

const { SYMPTOM_TRACKER_SELF_CHECK_URL, SYMPTOM_TRACKER_HOME_URL } = selfCheckConstants;

/** The card for the symptom tracker in the editions of the country and the province. */
export function DailyTrackerCard({ noPrimaryButtons, fromSelfCheck }: TrackerCardProps) {
  const appUpgrade = useAppSelector(selectAppUpgrade);
  const isDoneToday = useIsTrackerDoneToday();
  const refreshLocation = useRefreshLocation();
  // In the EV edition the description consists of two messages. The space between them is an
  // expression of its own, because JSX drops line breaks between elements and the sentences would
  // run together. Once the tracker is done, both editions show the same redo text.
  const { isEVApp } = runtimeConfig;

  return (
    <InfoCard
      appUpgrade={appUpgrade}
      iconSrc={checkInPictures.symptomTracker}
      titleText={commonMessages.symptomTracker}
      contentAuthor={feedRegionLabel(isEVApp ? 'VM-EV' : undefined)}
      descriptionText={
        isDoneToday ? (
          trackerCardMessages.symptomTrackerRedoDescription
        ) : (
          <>
            <FormattedMessage {...trackerCardMessages.symptomTrackerDescription} />
            {isEVApp && ' '}
            {isEVApp && (
              <FormattedMessage {...trackerCardMessages.evSymptomTrackerAdditionalDescription} />
            )}
          </>
        )
      }
      buttonText={
        isDoneToday
          ? trackerCardMessages.symptomTrackerRedoButton
          : trackerCardMessages.symptomTrackerButton
      }
      buttonSecondary={noPrimaryButtons}
      buttonClickHandler={refreshLocation}
      linkUrl={fromSelfCheck ? SYMPTOM_TRACKER_SELF_CHECK_URL : SYMPTOM_TRACKER_HOME_URL}
    />
  );
}
