/*
 * Shows the vaccine questions of the user's region behind the vaccines gate. One feed query
 * supplies the questions, their publication dates, the loading status and the refresh action. The
 * EV app groups the questions into category tabs and ends with a contact link, while the other app
 * shows one flat list and ends with an invitation to the screening.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { LastUpdated, QueryStatus, ScreenBanner, TitleBar } from '@/content/feedWidgets';
import { logVaccineFaqExternalClick, VaccineFaqItem } from '@/content/vaccineFaq';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { runtimeConfig } from '@/core/settings';
import { type FeedItem, useCategories, useRegionFeed } from '@/feed';
import { SearchButton } from '@/shell/appBar';
import { Container, ExternalLink, Heading2, Heading3, SmallText, TabProvider } from '@/ui';
import { selfCheckConstants } from '@/vocabulary';
import { CentredAction } from '../CentredAction';
import banner from '../pictures/faq.svg?no-inline';
import { VaccineScreen } from '../VaccineScreen';
import { VaccinesGate } from '../VaccinesGate';
import { vaccineMessages } from '../vaccineMessages';
import { filterCategories } from './filterCategories';

const List = styled('div')(({ theme }) => ({ marginTop: theme.spacing(2.5) }));

type QuestionsProps = { items: readonly FeedItem[] | undefined };

/**
 * The default covers a query that has no data yet, which gives an empty list. Each click logs the
 * question's title.
 */
function Questions({ items = [] }: QuestionsProps) {
  const logEvent = useLogEvent();
  return (
    <List>
      {items.map(({ id, title, content }) => (
        <VaccineFaqItem
          key={id}
          title={title}
          content={content}
          onClick={() => logEvent(AnalyticsEventName.vaccineFAQSectionViewed, { title })}
        />
      ))}
    </List>
  );
}

/**
 * Tabs and panels are mapped from the same array, because a panel is tied to its tab by index and
 * not by id. Filtering or sorting only one of the two would show the wrong questions under a tab.
 */
function QuestionTabs({ items }: QuestionsProps) {
  const intl = useIntl();
  // Until the categories arrive, the fallback leaves just the "All" tab, so the questions are
  // readable without them.
  const tabs = filterCategories(useCategories().data ?? [], items, intl);
  return (
    <TabProvider>
      <TabProvider.List aria-label={intl.formatMessage(vaccineMessages.vaccinesFaqDescription)}>
        {tabs.map(({ id, name }) => (
          <TabProvider.Tab key={id} text={name} />
        ))}
      </TabProvider.List>
      {tabs.map(({ id, allItems }, index) => (
        <TabProvider.Panel key={id} index={index}>
          <Questions items={allItems} />
        </TabProvider.Panel>
      ))}
    </TabProvider>
  );
}

/**
 * Renders nothing when no questions URL is configured. The hooks stand above that return because
 * React needs the same hooks on every render.
 */
function AskUs() {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const url = runtimeConfig.settings.EV_VACCINE_QUESTIONS_URL;
  if (!url) return null;
  const text = (
    <>
      {formatMessage(vaccineMessages.askUs)}
      <ExternalLink href={url} onClick={() => logVaccineFaqExternalClick({ logEvent }, url)}>
        {formatMessage(vaccineMessages.askUsLink)}
      </ExternalLink>
    </>
  );
  return (
    <footer>
      <SmallText text={text} />
    </footer>
  );
}

const ScreeningInvitation = () => (
  <section>
    <Heading3 text={vaccineMessages.vaccineQuestionnaireHeader} />
    <SmallText text={vaccineMessages.vaccineQuestionnaireDescription} />
    <CentredAction
      text={vaccineMessages.completeQuestionnaireButton}
      to={selfCheckConstants.VACCINE_SCREENING_URL}
    />
  </section>
);

/**
 * The query result is spread into `QueryStatus`, and its `data` stays undefined until the feed has
 * loaded. Each use of `data` below therefore has to accept undefined.
 */
function Faq() {
  const { formatMessage } = useIntl();
  const questions = useRegionFeed('vaccine:faq');
  const { isEVApp } = runtimeConfig;
  const header = (
    <TitleBar
      title={vaccineMessages.faqPageHeader}
      to="/vaccines"
      aria-label={formatMessage(vaccineMessages.trelVoVaccines)}
    >
      {isEVApp && <SearchButton type="vaccineFaq" />}
    </TitleBar>
  );

  return (
    <VaccineScreen
      title={vaccineMessages.faqPageHeader}
      header={header}
      onRefresh={questions.refetch}
    >
      <ScreenBanner src={banner} />
      <Container.Basic>
        <Heading2 text={vaccineMessages.faqPageHeader} />
        <SmallText text={vaccineMessages.faqPageDescription} />
        <LastUpdated dates={questions.data?.map(({ pubDate }) => pubDate) ?? []} />
        <QueryStatus name="faq" {...questions} />
        {isEVApp ? <QuestionTabs items={questions.data} /> : <Questions items={questions.data} />}
        {isEVApp ? <AskUs /> : <ScreeningInvitation />}
      </Container.Basic>
    </VaccineScreen>
  );
}

/**
 * `Faq` is a component of its own so that its hooks, and with them the feed query, start only when
 * the gate renders its children.
 */
export const VaccineFaqScreen = () => (
  <VaccinesGate>
    <Faq />
  </VaccinesGate>
);

export default VaccineFaqScreen;
