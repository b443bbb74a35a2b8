/*
 * Shows a card that leads to the health profile. Whether the user already has a profile decides
 * the button's text and target; title, author and description stay the same.
 */
import { useAppSelector } from '@/core/store';
import { InfoCard } from '@/shell/widgets';
import { selectUserHasHealthProfile } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { selfCheckMessages } from '../selfCheckMessages';
import { checkInPictures } from '../status';

/**
 * The keys are prop names of `InfoCard`, because the chosen object is spread into it. Both objects
 * need the same keys.
 */
const incomplete = {
  buttonText: selfCheckMessages.healthProfileTaskCardButtonText,
  linkUrl: selfCheckConstants.HEALTH_PROFILE_LINK,
};

const complete = {
  buttonText: selfCheckMessages.healthProfileTaskCardButtonTextProfileComplete,
  linkUrl: '/selfcheck/yourprofile',
};

export function HealthProfileTaskCard() {
  const hasProfile = useAppSelector(selectUserHasHealthProfile);
  return (
    <InfoCard
      appUpgrade
      iconSrc={checkInPictures.healthProfile}
      titleText={selfCheckMessages.healthProfileTaskCardTitle}
      contentAuthor={selfCheckMessages.healthProfileTaskCardAuthor}
      descriptionText={selfCheckMessages.healthProfileTaskCardDescription}
      buttonSecondary
      {...(hasProfile ? complete : incomplete)}
    />
  );
}
