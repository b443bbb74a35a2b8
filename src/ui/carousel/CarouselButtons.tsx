/*
 * Renders the footer buttons for the current slide. Skip appears on the first slide only, Back on
 * the others, and the main button moves on until the last slide, where it starts. All of them
 * share one lock, which opens once after mounting and does not close again when the slide changes.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { BsStyleButton } from '../buttons/BsStyleButton';
import { ButtonGroup } from '../buttons/ButtonGroup';
import { appCommonMessages } from '../messages/appCommonMessages';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';

// Time in ms for which the buttons stay disabled after mounting. Otherwise a click that was meant
// for the previous screen could skip the introduction.
const lockTime = 500;

type Props = {
  isFirst: boolean;
  isLast: boolean;
  onBack: () => void;
  onNext: () => void;
  onStart?: () => void;
  label?: TextOrMessage;
  showSkipButton?: boolean;
  showBackButton?: boolean;
};

export function CarouselButtons(props: Props) {
  const { isFirst, isLast, onBack, onNext, onStart, label, showSkipButton, showBackButton } = props;
  const [isLocked, setIsLocked] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLocked(false), lockTime);
    // Without this, the timer would outlive a carousel that closes within the lock time.
    return () => clearTimeout(timer);
  }, []);

  // The main button stays the same element when "Next" becomes `label`, so state inside it
  // survives the change of slide.
  return (
    <ButtonGroup>
      {showSkipButton && isFirst && (
        <BsStyleButton disabled={isLocked} onClick={onStart}>
          <FormattedMessage {...appCommonMessages.skipButton} />
        </BsStyleButton>
      )}
      {showBackButton && !isFirst && (
        <BsStyleButton disabled={isLocked} onClick={onBack}>
          <FormattedMessage {...appCommonMessages.backButton} />
        </BsStyleButton>
      )}
      {label && (
        <BsStyleButton bsStyle="primary" disabled={isLocked} onClick={isLast ? onStart : onNext}>
          <KitText text={isLast ? label : appCommonMessages.nextButton} />
        </BsStyleButton>
      )}
    </ButtonGroup>
  );
}
