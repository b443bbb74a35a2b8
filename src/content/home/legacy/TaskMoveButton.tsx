import IconButton from '@mui/material/IconButton';
import { styled } from '@mui/material/styles';
import { type FeedStatus, FeedStatusIcon } from '../../feedCards';

const Corner = styled(IconButton)({
  position: 'absolute',
  top: 3,
  insetInlineEnd: 3,
  zIndex: 1,
  width: 44,
  height: 44,
});

type Props = { feedStatus: FeedStatus; onTaskMoveButtonClick: () => void };

/** Moves a card of the home screen from the active tab to the archive, or back. */
export const TaskMoveButton = ({ feedStatus, onTaskMoveButtonClick }: Props) => (
  <Corner onClick={onTaskMoveButtonClick}>
    <FeedStatusIcon feedStatus={feedStatus} />
  </Corner>
);
