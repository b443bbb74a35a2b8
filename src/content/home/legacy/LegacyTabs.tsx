/*
 * Draws a bar with an active and an archive tab over one panel that holds the children it is
 * given. It keeps no selection of its own: a press goes out through onChange, and the highlight
 * moves when the caller passes a new status. The caller therefore has to change status and
 * children together.
 */
import { styled } from '@mui/material/styles';
import Tabs from '@mui/material/Tabs';
import { type ReactNode, useId } from 'react';
import { useIntl } from 'react-intl';
import { NarrowContainer } from '@/shell/feedParts';
import type { FeedStatus } from '../../feedCards';
import { AdaptiveTab } from '../../feedWidgets';
import { homeMessages } from '../homeMessages';

const Bar = styled(Tabs)(({ theme }) => ({
  '& .MuiTab-root': { width: '44%', maxWidth: 'none', color: theme.palette.text.primary },
  '& .MuiTabs-indicator': { height: 3, backgroundColor: theme.palette.gray.mediumDark },
}));

const Rule = styled('hr')(({ theme }) => ({
  width: '88%',
  maxWidth: 528,
  margin: '0 auto',
  border: 0,
  borderTop: `1px solid ${theme.palette.gray.light}`,
}));

// Hides cards while they slide out, without a horizontal scrollbar.
const Panel = styled('div')({ overflowX: 'clip' });

type Props = {
  status: FeedStatus;
  onChange: (status: FeedStatus) => void;
  children: ReactNode;
};

export function LegacyTabs({ status, onChange, children }: Props) {
  const { formatMessage } = useIntl();
  const id = useId();
  // Both tabs point to the same panel, whose aria-labelledby switches with status. The id pattern
  // here must match the one on the panel: with status archive, the panel is labelled by the
  // generated id followed by "archive".
  const tab = (value: FeedStatus) => ({
    value,
    id: `${id}${value}`,
    'aria-controls': `${id}panel`,
  });
  return (
    <>
      <NarrowContainer>
        <Bar
          centered
          value={status}
          onChange={(_event, value) => onChange(value)}
          aria-label={formatMessage(homeMessages.homeFeedDescription)}
        >
          <AdaptiveTab {...tab('active')} label={formatMessage(homeMessages.tabLabelActive)} />
          <AdaptiveTab {...tab('archive')} label={formatMessage(homeMessages.tabLabelArchive)} />
        </Bar>
        <Rule />
      </NarrowContainer>
      <Panel role="tabpanel" id={`${id}panel`} aria-labelledby={`${id}${status}`}>
        {children}
      </Panel>
    </>
  );
}
