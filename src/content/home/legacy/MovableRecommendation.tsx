import { styled } from '@mui/material/styles';
import type { FeedItem } from '@/feed';
import { RecommendationCard } from '@/selfcheck/entry';
import { recommendationCardMessages } from '@/shell/feedParts';
import { KitText } from '@/ui';
import { SwipeAway } from './SwipeAway';
import { TaskMoveButton } from './TaskMoveButton';

const Frame = styled('div')(({ theme }) => ({
  position: 'relative',
  margin: theme.spacing(2, 0),
  backgroundColor: theme.palette.background.paper,
  '& > a': { margin: 0 },
}));

type Props = {
  recommendation: FeedItem;
  /** When the person did the self-check that gave this recommendation. */
  assignedDateTime?: string;
  /** The card stands on the Archive tab. */
  complete: boolean;
  onButtonClick: () => void;
  onSwipe: () => void;
};

/** The card of the last recommendation on the home screen, which can be archived and restored. */
export function MovableRecommendation(props: Props) {
  const { recommendation, assignedDateTime, complete, onButtonClick, onSwipe } = props;
  return (
    <SwipeAway
      panel={<KitText text={recommendationCardMessages.swipeArchiveLabel} />}
      onSwipe={onSwipe}
      isBlocked={complete}
    >
      <Frame id={String(recommendation.id)}>
        <RecommendationCard recommendation={recommendation} assignedDateTime={assignedDateTime} />
        <TaskMoveButton
          feedStatus={complete ? 'archive' : 'active'}
          onTaskMoveButtonClick={onButtonClick}
        />
      </Frame>
    </SwipeAway>
  );
}
