/*
 * Renders the app's menu as a list of entries, each of which logs an analytics event when chosen
 * and then follows a link or runs an action. Feature flags decide whether the kindness entry and
 * the sign-in entries appear, and the session decides between signing in and signing out. Links
 * carry a `from` query that leads back to the menu and, nested in it, to the page from which the
 * menu was opened.
 */
import ButtonBase from '@mui/material/ButtonBase';
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { defineMessages, FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { Link } from 'react-router';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { selectRouteQuery, selectUserEmail } from '@/core/appState';
import { safeAppPath } from '@/core/safety';
import { selectIsAuthenticated } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { makeSelectFeatureFlag, resetAppState } from '@/state';
import { Divider, type Glyph, glyphs, InheritColourIcon } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { loginMessages } from '../signIn/loginMessages';
import { SettingsFrame } from './SettingsFrame';

const messages = defineMessages({
  title: { id: 'omv.containers.menu.title', defaultMessage: 'Menu' },
  wallOfKindness: { id: 'omv.containers.kindness.wall.title', defaultMessage: 'Wall of Kindness' },
});

/**
 * Created once for the module, so that every render uses the same selector instance.
 */
const selectQuery = selectRouteQuery();

const List = styled('ul')({ margin: 0, padding: 0, listStyle: 'none' });

/**
 * Styling loses the `component` prop from the button's type; the cast at the end restores it, and
 * `MenuEntry` needs it to render a router link. The hover style applies only to devices that can
 * hover, so it doesn't stick after a tap, and it makes the nested spans, such as the grey detail,
 * take the button's text colour.
 */
const Control = styled(ButtonBase)(({ theme }) => ({
  justifyContent: 'flex-start',
  gap: theme.spacing(2),
  width: '100%',
  minHeight: theme.spacing(6),
  color: theme.palette.text.primary,
  font: 'inherit',
  textAlign: 'start',
  '& > svg': { color: theme.palette.primary.main },
  '@media (hover: hover)': {
    '&:hover': { backgroundColor: theme.palette.gray.lightest, '& span': { color: 'inherit' } },
  },
})) as typeof ButtonBase;

const Detail = styled('span')(({ theme }) => ({
  display: 'block',
  fontSize: '0.875rem',
  color: theme.palette.text.secondary,
  overflowWrap: 'anywhere',
}));

type EntryProps = {
  icon: Glyph;
  text: MessageDescriptor;
  detail?: string;
  event: AnalyticsEventName;
  /** Makes the entry a link. */
  to?: string;
  /**
   * Runs after the event is logged. It can be combined with `to`, in which case it runs on the
   * click that also follows the link.
   */
  onClick?: () => void;
};

function MenuEntry({ icon, text, detail, event, to, onClick }: EntryProps) {
  const logEvent = useLogEvent();
  // Logs first, because the action may change what logging relies on: signing out resets the app's
  // state.
  const choose = () => {
    logEvent(event);
    onClick?.();
  };
  // With `to`, the button renders as a router link; without it, the spread adds nothing and it
  // remains a plain button.
  return (
    <li>
      <Control {...(to && { component: Link, to })} onClick={choose}>
        <InheritColourIcon icon={icon} size="lg" />
        <span>
          <FormattedMessage {...text} /> {detail && <Detail>{detail}</Detail>}
        </span>
      </Control>
    </li>
  );
}

export function MenuScreen() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const hasKindness = useAppSelector(makeSelectFeatureFlag('wallOfKindness'));
  const hasSignIn = useAppSelector(makeSelectFeatureFlag('authentication'));
  // React calls `selectIsAuthenticated` once, as the state's initializer, and keeps the selector
  // it returns. Calling it in the render instead would create a new selector each time.
  const [selectIsSignedIn] = useState(selectIsAuthenticated);
  // The sign-out entry depends on this alone and not on the `authentication` flag, so a signed-in
  // user can still sign out while the flag is off.
  const isSignedIn = useAppSelector(selectIsSignedIn);
  const email = useAppSelector(selectUserEmail());
  const { from } = useAppSelector(selectQuery);
  // Nests one return path in another. If the checked path is `/home`, the settings link becomes
  // `/settings?from=/menu?from=/home`: going back from the settings leads to `/menu?from=/home`,
  // and the menu still knows its own way back.
  const returnQuery = `from=/menu?from=${safeAppPath(from, 'home')}`;

  return (
    <SettingsFrame title={messages.title} documentTitle={formatMessage(messages.title)}>
      <nav>
        <List>
          {hasKindness && (
            <MenuEntry
              icon={glyphs.heart}
              text={messages.wallOfKindness}
              to={`/kindness?${returnQuery}`}
              event={AnalyticsEventName.wallOfKindnessMenuItemClicked}
            />
          )}
          <MenuEntry
            icon={glyphs.cog}
            text={commonMessages.settings}
            to={`/settings?${returnQuery}`}
            event={AnalyticsEventName.settingsClicked}
          />
          {hasSignIn && (
            <li aria-hidden>
              <Divider />
            </li>
          )}
          {hasSignIn && !isSignedIn && (
            <>
              <MenuEntry
                icon={glyphs.userCircle}
                text={loginMessages.createAccountTittle}
                to="/login?type=signupOmv&redirect=/settings/registrationCodes&from=/menu"
                event={AnalyticsEventName.createAccountClicked}
              />
              <MenuEntry
                icon={glyphs.signIn}
                text={loginMessages.login}
                to="/login?from=/menu"
                event={AnalyticsEventName.loginClicked}
              />
            </>
          )}
          {isSignedIn && (
            <MenuEntry
              icon={glyphs.signOut}
              text={loginMessages.logout}
              detail={email}
              event={AnalyticsEventName.logoutClicked}
              onClick={() => dispatch(resetAppState())}
            />
          )}
        </List>
      </nav>
    </SettingsFrame>
  );
}

export default MenuScreen;
