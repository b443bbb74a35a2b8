/*
 * Renders the public welcome screen in one of two editions, chosen by the runtime configuration.
 * Each edition is a plain object holding the title, texts, pictures and notice link, so the
 * component has a single layout and no further branches for the edition. The start button leads to
 * the home screen and, for one region, begins loading content at the same time.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { usePreloadContent } from '@/feed';
import { selectContentStatus, selectProvince } from '@/state';
import { Button, CaptionText, Container, HeaderBar } from '@/ui';
import { commonMessages } from '@/vocabulary';
import {
  AwaitedPicture,
  CollectionNoticeLink,
  CountryAppTitle,
  HeaderBarLogo,
  makerLogo,
  ProvinceGovernmentHeader,
  Rudir19CollectionNoticeLink,
} from '../branding';
import { Screen } from '../frame';
import { BorderedBox } from '../widgets';
import anonymityIcon from './pictures/anonymity.svg';
import contentIcon from './pictures/content.svg';
import companyLogoForCountry from './pictures/poweredByForCountry.svg';
import { WelcomeSections } from './WelcomeSections';
import { countryWelcomeMessages, welcomeMessages } from './welcomeMessages';

/**
 * Must keep the same keys as `countryEdition`, because the component reads either object without
 * knowing which one it has. The icons have an empty alternative text, since the text beside them
 * carries the content.
 */
const provinceEdition = {
  Title: ProvinceGovernmentHeader,
  description: welcomeMessages.recommendations,
  sections: [
    { src: contentIcon, alt: '', text: welcomeMessages.partnershipVMEV },
    { src: anonymityIcon, alt: '', text: welcomeMessages.anonymousInfo },
  ],
  poweredBy: makerLogo,
  NoticeLink: CollectionNoticeLink,
};

const countryEdition = {
  Title: CountryAppTitle,
  description: countryWelcomeMessages.velmoraAppDesc,
  sections: [
    { src: contentIcon, alt: '', text: countryWelcomeMessages.developedBy },
    { src: anonymityIcon, alt: '', text: countryWelcomeMessages.anonInformation },
  ],
  poweredBy: companyLogoForCountry,
  NoticeLink: Rudir19CollectionNoticeLink,
};

const Page = styled(Screen)({ display: 'flex', flexDirection: 'column' });

/**
 * Grows to fill the height left under the header bar and centres its content there.
 * `withComponent` makes it a `main` element while keeping the styles.
 */
const Column = styled(Container.Wide)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.spacing(1),
  paddingBlock: theme.spacing(3),
  textAlign: 'center',
})).withComponent('main');

const Presentation = styled(BorderedBox)({ alignSelf: 'stretch' });

/**
 * Keeps the notice link on one line when the sentence around it wraps.
 */
const NoBreak = styled('span')({ whiteSpace: 'nowrap' });

/** The welcome screen of the public editions, with a link to the collection notice. */
export function PublicWelcome() {
  const intl = useIntl();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  // The hook has to be called during rendering; the function it returns is what the click handler
  // uses later.
  const preloadContent = usePreloadContent();
  const edition = runtimeConfig.isEVApp ? provinceEdition : countryEdition;
  // Taken out under capitalised names, because JSX treats a lower-case tag as an HTML element.
  const { Title, NoticeLink } = edition;
  // Serves as both the title and the alternative text of the logo, so it is formatted once as a
  // string.
  const poweredBy = intl.formatMessage(commonMessages.poweredBy);

  return (
    <Page title={welcomeMessages.welcomeAndCollectionNotice}>
      <HeaderBar>
        <HeaderBarLogo />
      </HeaderBar>
      <Column>
        <Presentation>
          <Title />
          <WelcomeSections description={edition.description} sections={edition.sections} />
        </Presentation>
        <AwaitedPicture src={edition.poweredBy} height={45} title={poweredBy} alt={poweredBy} />
        <CaptionText
          text={{
            ...welcomeMessages.privacy,
            values: {
              privacyLink: (
                <NoBreak>
                  <NoticeLink external />
                </NoBreak>
              ),
            },
          }}
        />
        <Button.Primary
          text={commonMessages.start}
          to="/home"
          onClick={() => region === 'VM-EV' && preloadContent(region, contentStatus)}
        />
      </Column>
    </Page>
  );
}
