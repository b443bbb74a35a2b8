/*
 * Renders the home screen's top bar with one icon button, which leads either to the menu or to the
 * settings. Two feature flags from the store make the choice, and the chosen entry supplies link,
 * icon, label and analytics event together, so these cannot get out of step.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { DraftBadge } from '@/shell/appBar';
import { HeaderBarLogo } from '@/shell/branding';
import { makeSelectFeatureFlag } from '@/state';
import { glyphs, IconButton, TopBar } from '@/ui';
import { AppConfigOMVFeature, commonMessages } from '@/vocabulary';

const selectHasKindness = makeSelectFeatureFlag(AppConfigOMVFeature.wallOfKindness);
const selectHasAccounts = makeSelectFeatureFlag(AppConfigOMVFeature.authentication);

const Spacer = styled('div')({ flexGrow: 1 });

const buttons = {
  menu: {
    to: '/menu',
    icon: glyphs.bars,
    label: commonMessages.menu,
    event: AnalyticsEventName.homeMenuClicked,
  },
  settings: {
    to: '/settings',
    icon: glyphs.cog,
    label: commonMessages.settings,
    event: AnalyticsEventName.settingsClicked,
  },
};

export function LegacyTopBar() {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  const hasKindness = useAppSelector(selectHasKindness);
  const hasAccounts = useAppSelector(selectHasAccounts);
  // One enabled flag is enough for the menu; settings remain for the case that both are off. With
  // hasKindness false and hasAccounts true, the button leads to /menu and logs homeMenuClicked.
  const { to, icon, label, event } = buttons[hasKindness || hasAccounts ? 'menu' : 'settings'];
  return (
    <TopBar>
      <HeaderBarLogo />
      <Spacer />
      <DraftBadge />
      <IconButton.Primary to={to} aria-label={formatMessage(label)} onClick={() => logEvent(event)}>
        <IconButton.PrimaryIcon icon={icon} />
      </IconButton.Primary>
    </TopBar>
  );
}
