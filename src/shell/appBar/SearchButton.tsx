/*
 * Renders the search button for one kind of content and logs its use.
 */
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { glyphs, IconButton } from '@/ui';
import { searchButtonMessages } from './searchButtonMessages';

/**
 * Each value is also a key in `searchButtonMessages` and the `type` in the search link and the
 * analytics event, so a new value needs a message under the same name.
 */
export type SearchType = 'resources' | 'updates' | 'vaccineFaq';

export function SearchButton({ type }: { type: SearchType }) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  return (
    <IconButton.Primary
      aria-label={formatMessage(searchButtonMessages.searchNavigate, {
        type: formatMessage(searchButtonMessages[type]),
      })}
      to={`/search?type=${type}`}
      onClick={() => logEvent(AnalyticsEventName.searchButtonClicked, { type })}
    >
      <IconButton.PrimaryIcon icon={glyphs.search} />
    </IconButton.Primary>
  );
}
