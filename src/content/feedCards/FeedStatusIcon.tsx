import { useTheme } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { glyphs, InheritColourIcon } from '@/ui';
import { homeMessages } from '../home';

/** The two tabs of the home screen. */
export type FeedStatus = 'active' | 'archive';

const marks = {
  active: { icon: glyphs.times, title: homeMessages.homeCardArchiveImageAlt },
  archive: { icon: glyphs.arrowToLeft, title: homeMessages.homeCardUnarchiveImageAlt },
} satisfies Record<FeedStatus, object>;

/** Icon of the button that moves an item from the tab `feedStatus` to the other tab. */
export function FeedStatusIcon({ feedStatus }: { feedStatus: FeedStatus }) {
  const { palette } = useTheme();
  const { formatMessage } = useIntl();
  const { icon, title } = marks[feedStatus];
  return (
    <InheritColourIcon
      icon={icon}
      title={formatMessage(title)}
      style={{ color: palette.gray.mediumDark, fontSize: '0.8em' }}
    />
  );
}
