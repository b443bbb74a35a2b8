/*
 * Shows the answers of the most recent health profile in three tables, with a button to edit them.
 * The store supplies the entries, of which only the first is used: its date becomes the "last
 * updated" line, and its reference tells `useHealthProfile` what to load. `groupProfileAnswers`
 * then turns the loaded state and configuration into rows. The heading and the edit button don't
 * wait for this; only the table area shows progress or a failure.
 */
import { styled } from '@mui/material/styles';
import { defineMessages, type MessageDescriptor, useIntl } from 'react-intl';
import { Navigate } from 'react-router';
import { useAppSelector } from '@/core/store';
import { AlertBanner } from '@/shell/appBar';
import { BannerImage, ImageColourBackground, NarrowContainer } from '@/shell/feedParts';
import { Screen } from '@/shell/frame';
import { LoadFailure } from '@/shell/widgets';
import {
  appCommonMessages,
  Button,
  CaptionText,
  Container,
  HeaderBar,
  Heading1,
  Heading2,
  LoadingStatus,
  PlanActionExitButton,
  Table,
} from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { selectHealthProfileEntries } from '../history/historyEntries';
import { selfCheckMessages } from '../selfCheckMessages';
import { ButtonColumn } from '../tracker/ButtonColumn';
import { groupProfileAnswers, type ProfileRow } from './groupProfileAnswers';
import picture from './pictures/profile.svg?no-inline';
import { useHealthProfile } from './useHealthProfile';

const messages = defineMessages({
  noData: { id: 'omv.containers.selfCheck.yourProfile.noData', defaultMessage: 'No data' },
  loadFailed: {
    id: 'omv.containers.selfCheck.yourProfile.loadFailed',
    defaultMessage: 'Your answers can’t be loaded right now. Check your network connection.',
  },
});

/**
 * The fixed layout keeps the column widths independent of the answers, so that the columns line up
 * across the tables, and long words break instead of overflowing. `pre-wrap` keeps the newlines in
 * the values of occupation rows, which hold one detail per line.
 */
const TableColumn = styled(Container.Basic)(({ theme }) => ({
  '&&': { padding: 0 },
  marginTop: theme.spacing(3),
  '& table': { tableLayout: 'fixed', whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' },
  '& thead': { backgroundColor: theme.palette.gray.lightest },
  '& tr + tr': { borderTop: `1px solid ${theme.palette.grey[300]}` },
  '& td': { verticalAlign: 'top' },
  // Aligns the first column with the text above the tables.
  '@media (min-width: 361px)': { '& tr > :first-of-type': { paddingInlineStart: '1.875rem' } },
}));

/**
 * The caption is both the heading of the first column and the accessible name of the table. Rows
 * are keyed by `id`, or by their text if the id is empty, so such texts must differ within a
 * section.
 */
function ProfileSectionTable({
  caption,
  rows,
}: {
  caption: MessageDescriptor;
  rows: ProfileRow[];
}) {
  const { formatMessage } = useIntl();
  return (
    <TableColumn>
      <Table fullWidth aria-label={formatMessage(caption)}>
        <Table.Head>
          <Table.Row>
            <Table.HeadCell text={caption} />
            <Table.HeadCell text={selfCheckMessages.reportedResult} />
          </Table.Row>
        </Table.Head>
        <Table.Body>
          {rows.map(({ id, text, value }) => (
            <Table.Row key={id || text}>
              <Table.Cell text={text} />
              <Table.Cell text={value} />
            </Table.Row>
          ))}
        </Table.Body>
      </Table>
    </TableColumn>
  );
}

/**
 * A component of its own, because its hook needs the reference of an entry. The screen returns
 * early when there is none, and no hook may follow such a return.
 */
function ProfileTables({ responseReference }: { responseReference: string }) {
  const { formatMessage } = useIntl();
  const { profile, loading, refetch } = useHealthProfile(responseReference);
  // Translated here, since `groupProfileAnswers` takes finished words instead of message
  // descriptors. `noData` is the text of the single row that fills an empty section.
  const words = {
    yes: formatMessage(appCommonMessages.yes),
    no: formatMessage(appCommonMessages.no),
    noData: formatMessage(messages.noData),
  };
  const sections = profile && groupProfileAnswers(profile.state, profile.config, words);
  // Sections are missing both during loading and after a failure. `loading` tells these apart, so
  // the retry is offered only once loading has ended.
  if (!sections) {
    return (
      <Container.Basic>
        <LoadingStatus loading={loading} />
        {!loading && <LoadFailure message={messages.loadFailed} retry={refetch} />}
      </Container.Basic>
    );
  }
  // Captions and rows are paired by position alone, so this order must match that of
  // `groupProfileAnswers`.
  const [demographic, health, occupation] = sections;
  return (
    <>
      <ProfileSectionTable caption={selfCheckMessages.demographicInformation} rows={demographic} />
      <ProfileSectionTable caption={selfCheckMessages.healthInformation} rows={health} />
      <ProfileSectionTable caption={selfCheckMessages.occupationInformation} rows={occupation} />
    </>
  );
}

/** The answers of the newest health profile. */
export function HealthProfileSummaryScreen() {
  const intl = useIntl();
  // Relies on the selector putting the newest entry first. An empty list leaves `newest`
  // undefined.
  const [newest] = useAppSelector(selectHealthProfileEntries);
  // `replace` keeps this address out of the history; otherwise going back would land here and
  // redirect again.
  if (!newest) return <Navigate to="/selfcheck" replace />;

  const lastUpdated = [
    intl.formatMessage(selfCheckMessages.lastUpdated),
    intl.formatDate(newest.date, { year: 'numeric', month: 'short', day: '2-digit' }),
    intl.formatTime(newest.date),
  ].join(' ');
  return (
    <Screen title={selfCheckMessages.yourProfile}>
      <AlertBanner />
      <HeaderBar>
        <PlanActionExitButton />
        <Heading1 text={selfCheckMessages.yourProfile} />
      </HeaderBar>
      <main>
        <ImageColourBackground imgSource={picture}>
          <NarrowContainer>
            <BannerImage bannerImage={picture} bannerText="" arWidth={600} arHeight={333} />
          </NarrowContainer>
        </ImageColourBackground>
        <Container.Basic>
          <Heading2 text={selfCheckMessages.yourProfileInformation} />
          <CaptionText text={lastUpdated} />
        </Container.Basic>
        <ProfileTables responseReference={newest.responseReference} />
        <ButtonColumn>
          <Button.Primary
            centered
            text={selfCheckMessages.editMyInformation}
            to={selfCheckConstants.HEALTH_PROFILE_LINK}
          />
        </ButtonColumn>
      </main>
    </Screen>
  );
}

export default HealthProfileSummaryScreen;
