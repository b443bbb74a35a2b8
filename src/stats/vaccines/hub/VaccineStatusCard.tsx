/*
 * Shows the user's vaccine status in a blue box that may link onwards. The stored facts are read
 * first for a reported vaccination, and the priority group's feed item is used only when there is
 * none. Both sources are converted to the same `Status` shape, so the box does not know which one
 * it shows. The link target is worked out separately, from the audience.
 */
import { styled } from '@mui/material/styles';
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { SmartLink } from '@/content/markdownMedia';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { type Audience, selectAppFacts, selectAudience } from '@/state';
import {
  CaptionText,
  DateTimeText,
  type Glyph,
  glyphs,
  Heading2,
  Heading3,
  HighlightBox,
  IconBadge,
  SmallText,
  type TextOrMessage,
} from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { vaccineMessages } from '../vaccineMessages';
import { vaccineScreeningAudience } from '../vaccineScreeningAudience';
import { PaddedSectionHeader } from './LinkCards';
import { readVaccination, type Vaccination } from './readVaccination';
import { statusMessages } from './statusMessages';

const Section = styled('section')({ marginBottom: 25 });
const Link = styled(SmartLink)({ display: 'block' });
const Row = styled('div')({ display: 'flex', alignItems: 'center', gap: 15, '& p': { margin: 0 } });
const Text = styled('div')({ margin: '10px 10px 0' });

/**
 * `time` may be null or missing, and the "As of" line is then left out.
 */
type Status = { icon: Glyph; title: TextOrMessage; text: TextOrMessage; time?: string | null };

/**
 * A completion date selects the text for several doses and also takes precedence as the date
 * shown. With a dose on 2021-03-01 and completion on 2021-05-20, the box says "as of" the latter.
 */
function statusOfVaccination({ doseDate, completionDate }: Vaccination, name: string): Status {
  const title = completionDate
    ? vaccineMessages.multipleVaccinesReceivedHeader
    : vaccineMessages.singleVaccineReceivedHeader;
  return {
    icon: glyphs.check,
    title: { ...title, values: { vaccineDisplay: name } },
    text: { ...vaccineMessages.reportedVaccineText, values: { vaccineName: name } },
    time: completionDate ?? doseDate,
  };
}

/**
 * Only the first line of the content is shown: "Phase 2\nDetails" gives "Phase 2".
 */
function statusOfGroup({ title, content, updated_at }: FeedItem): Status {
  return { icon: glyphs.checkSquare, title, text: content.split('\n')[0], time: updated_at };
}

/**
 * There are three outcomes: an unknown tier leads to the screening, a known tag to its result
 * page, and no tag gives a falsy value, which leaves the box without a link.
 */
function targetOf(audience: Audience): string | undefined {
  const tag = vaccineScreeningAudience(audience);
  if (tag === selfCheckConstants.UNKNOWN_VACCINE_TIER) {
    return selfCheckConstants.VACCINE_SCREENING_URL;
  }
  // The tag is encoded because characters such as & or # would otherwise cut the query string
  // short.
  return tag && `/vaccines/screeningResult?fromCard=true&audience=${encodeURIComponent(tag)}`;
}

function AsOf({ time }: { time: string }) {
  // ISO 8601 puts a T between date and time. "2021-05-20" is therefore shown as a date alone, and
  // "2021-05-20T09:30:00Z" with its time.
  const Time = time.includes('T') ? DateTimeText : DateTimeText.Date;
  return <CaptionText text={{ ...statusMessages.asOf, values: { time: <Time time={time} /> } }} />;
}

const StatusBox = ({ icon, title, text, time }: Status) => (
  <HighlightBox.Blue>
    <Row>
      <IconBadge.Blue inverted icon={icon} />
      <div>
        <CaptionText text={statusMessages.caption} />
        <Heading3 text={title} />
        {time && <AsOf time={time} />}
      </div>
    </Row>
    <Text>
      <SmallText text={text} />
    </Text>
  </HighlightBox.Blue>
);

/** Shows the reported vaccination, or else the priority group. Renders nothing without either. */
export function VaccineStatusCard({ feedItem }: { feedItem?: FeedItem }) {
  const { formatMessage } = useIntl();
  const target = targetOf(useAppSelector(selectAudience));
  const facts = useAppSelector(selectAppFacts);
  // Memoised, since a year of daily check-ins leaves thousands of facts.
  const vaccination = useMemo(() => readVaccination(facts), [facts]);

  // Uses || and not ??, so that an empty display name also gets the general name.
  const vaccineName = vaccination?.name || formatMessage(statusMessages.unnamedVaccine);
  const status = vaccination
    ? statusOfVaccination(vaccination, vaccineName)
    : feedItem && statusOfGroup(feedItem);
  // Comes after all the hooks, since an earlier return would change their order between renders.
  if (!status) return null;

  const box = <StatusBox {...status} />;
  return (
    <Section>
      <PaddedSectionHeader>
        <Heading2 text={vaccineMessages.yourStatusHeader} />
      </PaddedSectionHeader>
      {target ? <Link to={target}>{box}</Link> : box}
    </Section>
  );
}

export default VaccineStatusCard;
