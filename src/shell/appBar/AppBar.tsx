/*
 * Lays out the header of the main screens in three columns: menu or settings on the left, the logo
 * as a link home, and the tools on the right. A feature flag chooses between the two left buttons.
 * `AppBar` derives one `origin` from the current section and hands it to the buttons that open
 * another screen with a `from` path, so that screen knows where the user came from.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { Link } from 'react-router';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { makeSelectFeatureFlag } from '@/state';
import { glyphs, HeaderBar, IconButton, inForcedColours } from '@/ui';
import { AppConfigOMVFeature, commonMessages } from '@/vocabulary';
import { HeaderBarLogo } from '../branding';
import { NotificationCentreButton } from './NotificationCentreButton';
import { RefreshButton } from './RefreshButton';
import { SearchButton } from './SearchButton';

/**
 * Created once, outside the component, so every render uses the same selector function.
 */
const selectHasMenu = makeSelectFeatureFlag(AppConfigOMVFeature.wallOfKindness);

const Sections = styled('div')({
  display: 'grid',
  // The outer columns are as wide as each other, so the logo stands in the middle.
  gridTemplateColumns: '1fr auto 1fr',
  alignItems: 'center',
  width: '100%',
});

/**
 * Without `forcedColorAdjust: 'none'` the browser would replace the outline colour in forced
 * colours mode, and the chosen contrast colour would have no effect.
 */
const HomeLink = styled(Link)(({ theme }) => ({
  borderRadius: 4,
  '& img': { marginInlineStart: 0 },
  // The logo keeps its background, on which the palette's own focus ring might not be seen.
  [inForcedColours]: {
    '&:focus-visible': {
      forcedColorAdjust: 'none',
      outlineColor: theme.palette.primary.contrastText,
    },
  },
}));

const Tools = styled('div')({ display: 'flex', justifyContent: 'end' });

/**
 * `origin` comes without a slash, which the link adds: `updates` gives `/menu?from=/updates`.
 */
function MenuButton({ origin }: { origin: string }) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  return (
    <IconButton.Primary
      aria-label={formatMessage(commonMessages.menu)}
      data-qa-id="menu-button"
      to={`/menu?from=/${origin}`}
      onClick={() => logEvent(AnalyticsEventName.homeMenuClicked)}
    >
      <IconButton.PrimaryIcon icon={glyphs.bars} />
    </IconButton.Primary>
  );
}

function SettingsButton({ origin }: { origin: string }) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  return (
    <IconButton.Primary
      aria-label={formatMessage(commonMessages.settings)}
      data-qa-id="settings-button"
      to={`/settings?from=/${origin}`}
      onClick={() => logEvent(AnalyticsEventName.settingsClicked)}
    >
      <IconButton.PrimaryIcon icon={glyphs.cog} />
    </IconButton.Primary>
  );
}

type Props = {
  /** The section of the current screen. Absent on the home screen. */
  searchType?: 'stats' | 'updates' | 'resources' | 'selfcheck';
  /**
   * Without a handler, the refresh button is not shown.
   */
  refreshHandler?: () => void;
};

/** The header of the screens that a tab opens. */
export function AppBar({ searchType, refreshHandler }: Props) {
  // The search button appears for `resources` and `updates` only. Comparing `searchType` with
  // these two also narrows its type to values that `SearchButton` accepts; `stats` and `selfcheck`
  // are not among them.
  const hasMenu = useAppSelector(selectHasMenu);
  const origin = searchType ?? 'home';
  return (
    <HeaderBar>
      <Sections>
        <div>{hasMenu ? <MenuButton origin={origin} /> : <SettingsButton origin={origin} />}</div>
        <HomeLink to="/home">
          <HeaderBarLogo />
        </HomeLink>
        <Tools>
          {refreshHandler && <RefreshButton onRefresh={refreshHandler} />}
          {(searchType === 'resources' || searchType === 'updates') && (
            <SearchButton type={searchType} />
          )}
          {!runtimeConfig.isEVApp && <NotificationCentreButton origin={origin} />}
        </Tools>
      </Sections>
    </HeaderBar>
  );
}
