/*
 * Renders an arrow button for each direction that has a handler. Leaving out a handler removes its
 * button, which is how the ends of a carousel without looping are shown.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { IconButton } from '../buttons/IconButton';
import * as glyphs from '../icons/glyphs';
import { appCommonMessages } from '../messages/appCommonMessages';

/**
 * The insets are logical, so in right-to-left text "previous" is on the right. Being negative,
 * they put the buttons outside the positioned ancestor.
 */
const Place = styled('div')({
  position: 'absolute',
  top: 'calc(50% - 27px)',
  '&.previous': { insetInlineStart: -96 },
  '&.next': { insetInlineEnd: -96 },
});

type Props = {
  onPrevious?: () => void;
  onNext?: () => void;
  /**
   * `left` names the previous button and `right` the next one, in either text direction.
   */
  alts?: { left?: string; right?: string };
};

/** Previous and next buttons on both sides of the card, for wide screens. */
export function CarouselArrows({ onPrevious, onNext, alts = {} }: Props) {
  const { formatMessage } = useIntl();
  return (
    <>
      {onPrevious && (
        <Place className="previous">
          <IconButton.Secondary
            onClick={onPrevious}
            aria-label={alts.left ?? formatMessage(appCommonMessages.backButton)}
          >
            <IconButton.SecondaryIcon icon={glyphs.arrowLeft} />
          </IconButton.Secondary>
        </Place>
      )}
      {onNext && (
        <Place className="next">
          <IconButton.Secondary
            onClick={onNext}
            aria-label={alts.right ?? formatMessage(appCommonMessages.nextButton)}
          >
            <IconButton.SecondaryIcon icon={glyphs.arrowRight} />
          </IconButton.Secondary>
        </Place>
      )}
    </>
  );
}
