/*
 * Thanks a person with an item from the region feed and takes them back to the wall.
 * `useThankYouItem` picks the item from the feed's data. If there is none once loading has ended,
 * the screen renders nothing and leaves by itself. Both buttons and this automatic return go
 * through `returnToWall`, which acts only once.
 */
import { styled } from '@mui/material/styles';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { ScreenProps } from '@/core/routing';
import { useRegionFeed, useThankYouItem } from '@/feed';
import { AlertBanner } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import {
  BodyText,
  Button,
  Container,
  Divider,
  HeaderBar,
  Heading1,
  LoadingStatus,
  PlanActionExitButton,
} from '@/ui';
import { ScreenBanner } from '../feedWidgets';
import { kindnessAddMessages } from './kindnessAddMessages';
import { kindnessResultMessages } from './kindnessResultMessages';
import { stepsFromWall } from './kindnessTrail';

const Column = styled(Container.Basic)(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  marginBottom: theme.spacing(3),
  textAlign: 'center',
}));

/** Thanks the user for a post and leads back to the Wall of Kindness. */
export function KindnessResultScreen({ location, history }: ScreenProps) {
  const { formatMessage } = useIntl();
  const { data, loading, error } = useRegionFeed('kindness:complete');
  const item = useThankYouItem(data);

  // `history.go` is asynchronous, so a second call would go back beyond the Wall of Kindness.
  const isLeaving = useRef(false);
  function returnToWall(): void {
    if (isLeaving.current) return;
    isLeaving.current = true;
    // After wall, form and result the trail holds 2, so `go(-2)` lands on the wall's existing
    // entry. A screen that was opened directly has no trail; its entry is replaced, so that going
    // back does not return here.
    const steps = stepsFromWall(location);
    if (steps) history.go(-steps);
    else history.replace('/kindness');
  }

  // `loading` keeps the screen from leaving before the feed has answered. A failed request without
  // an item counts as nothing to show, so it ends on the wall too.
  const hasNothingToShow = !item && !loading;
  // `returnToWall` is a new function on each render. As an effect event it can stay out of the
  // dependencies.
  const skipThanks = useEffectEvent(returnToWall);
  useEffect(() => {
    if (hasNothingToShow) skipThanks();
  }, [hasNothingToShow]);
  // Has to stay below the hooks, which React must meet in the same order on each render.
  if (hasNothingToShow) return null;

  // From here on there is an item or the feed is still loading, so each use of `item` allows for
  // its absence.
  return (
    <Screen documentTitle={item?.title ?? formatMessage(kindnessAddMessages.title)}>
      <AlertBanner />
      <LoadingStatus name="thanks" loading={!item} error={error} />
      <HeaderBar>
        <PlanActionExitButton
          timesIcon
          aria-label={formatMessage(kindnessResultMessages.goBack)}
          onClick={returnToWall}
        />
        <BodyText text={kindnessAddMessages.title} />
      </HeaderBar>
      <main>
        {item?.media && <ScreenBanner src={item.media.url} />}
        <Column>
          {item && <Heading1 text={item.title} />}
          {item && <BodyText text={item.content} />}
          <Divider />
          <BodyText light text={kindnessResultMessages.shareMessage} />
          <Button.Primary text={kindnessResultMessages.continueToWOK} onClick={returnToWall} />
        </Column>
      </main>
    </Screen>
  );
}

export default KindnessResultScreen;
