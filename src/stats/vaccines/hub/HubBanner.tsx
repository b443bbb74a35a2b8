import { styled } from '@mui/material/styles';
import { runtimeConfig } from '@/core/settings';
import { type FeedItem, useFeedQuery } from '@/feed';
import { BodyText, ExternalLink, Heading2, KitLink, PageBanner } from '@/ui';
import { commonMessages } from '@/vocabulary';
import picture from '../pictures/vaccine.svg?no-inline';
import { vaccineMessages } from '../vaccineMessages';

const noticeColour = '#0078a0';

const Block = styled('div')<{ $hasNotice: boolean }>(({ theme, $hasNotice }) => ({
  // The same width as `PageBanner`. The background has the colour of the notice, because the
  // rounded corner of `PageBanner` leaves a part of the background visible.
  maxWidth: 710,
  margin: theme.spacing(0, 'auto', 2),
  backgroundColor: $hasNotice ? noticeColour : undefined,
}));

const TitleRow = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacing(2),
}));

const Picture = styled('img')(({ theme }) => ({
  flexShrink: 0,
  width: 72,
  height: 72,
  marginBlock: theme.spacing(2),
  borderRadius: '50%',
  objectFit: 'cover',
}));

const Strip = styled('div')(({ theme }) => ({
  paddingInline: 30,
  '& a, & p': { color: theme.palette.primary.contrastText },
  '& a': { display: 'block' },
  '& p': { margin: 0, paddingBlock: theme.spacing(2) },
}));

function NoticeText({ title, link }: Pick<FeedItem, 'title' | 'link'>) {
  const text = <BodyText text={title} />;
  if (!link) return text;
  // A path within the app opens without a new tab.
  if (link.startsWith('/')) return <KitLink to={link}>{text}</KitLink>;
  return (
    <ExternalLink noIcon href={link}>
      {text}
    </ExternalLink>
  );
}

/** The introduction, and below it the newest urgent notice. */
export function HubBanner() {
  const notice = useFeedQuery({ screen: 'vaccine' }).data?.find(
    ({ priority }) => priority === 'urgent',
  );
  return (
    <Block $hasNotice={Boolean(notice?.title)}>
      <PageBanner>
        <TitleRow>
          <div>
            <Heading2 text={vaccineMessages.vaccinesHeader} />
            {!runtimeConfig.isEVApp && <BodyText text={commonMessages.healthVelmora} />}
          </div>
          <Picture src={picture} alt="" />
        </TitleRow>
        <BodyText text={vaccineMessages.vaccinationsIntro} />
      </PageBanner>
      {notice?.title && (
        <Strip>
          <NoticeText title={notice.title} link={notice.link} />
        </Strip>
      )}
    </Block>
  );
}
