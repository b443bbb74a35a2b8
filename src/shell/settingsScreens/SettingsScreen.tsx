/*
 * Shows the settings as rows with their current values, and opens a dialog or a subpage for each.
 * Feature flags, the runtime configuration, the device and the user's tester status decide which
 * rows appear. One hook tracks the open dialog, and `dialog(name)` turns its state into the `open`
 * and `onClose` props of each dialog. The dialogs write to the store themselves, and the rows
 * update because they read from it.
 */
import { useState } from 'react';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { selectLocale } from '@/core/language';
import { deviceInfo, nativeBridge } from '@/core/native';
import { parseQuery } from '@/core/query';
import { LazyComponent, useRouter } from '@/core/routing';
import { safeAppPath } from '@/core/safety';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import {
  type ContentStatus,
  makeSelectFeatureFlag,
  selectContentStatus,
  selectIsBetaContentTester,
  selectNotificationSettings,
  selectProvince,
} from '@/state';
import { commonMessages, Languages } from '@/vocabulary';
import { RegionName } from '../branding';
import { DiagnosticsPanel } from '../diagnostics';
import { settingsMessages } from '../settingsMessages';
import { AboutDialog } from './AboutDialog';
import { ContentDialog } from './ContentDialog';
import { LanguageDialog } from './LanguageDialog';
import { SettingsFrame } from './SettingsFrame';
import { SettingsRow } from './SettingsRow';
import { useBetaTesterGesture } from './useBetaTesterGesture';

/**
 * Each key must equal its value: `DialogName` is built from the keys, while `useOpenDialog`
 * compares names with the values.
 */
export const settingsModalNames = {
  about: 'about',
  language: 'language',
  notifications: 'notifications',
  content: 'content',
  province: 'province',
  postal: 'postal',
} as const;

// Imported on demand, because it needs the date library and only the native app shows it.
const loadNotificationsDialog = () => import('./NotificationSettingsDialog');

type DialogName = keyof typeof settingsModalNames;

/**
 * Holds which dialog is open. Choosing a language remounts the app, so the state of the language
 * dialog is kept in the history entry.
 */
function useOpenDialog(): [DialogName | undefined, (name?: DialogName) => void] {
  const { location, history } = useRouter();
  const [name, setName] = useState<DialogName>();
  // The history state is null or undefined on an entry that was opened without one, hence the
  // fallback to an empty object and the default of false.
  const { isLanguageDialogOpen = false } = (location.state ?? {}) as Record<string, boolean>;

  // Opens the named dialog, or closes the open one if called without a name. For example,
  // `open('language')` clears the local name and sets the flag in the history entry, and a later
  // `open()` sets that flag back to false.
  function open(next?: DialogName): void {
    const isLanguage = next === settingsModalNames.language;
    setName(isLanguage ? undefined : next);
    // The history entry is already right, as when `open('about')` is called while the language
    // dialog is closed: both sides are false, and the local state is enough.
    if (isLanguage === isLanguageDialogOpen) return;
    const { pathname, search } = location;
    // Replaces the entry rather than adding one, so opening and closing the dialog adds no steps
    // for the browser's back button. The search string is kept because it holds the `from` path.
    history.replace({ pathname, search }, { isLanguageDialogOpen: isLanguage });
  }
  // The flag in the history entry wins over the local name, so the language dialog shows again
  // after the remount, when the local state is empty.
  return [isLanguageDialogOpen ? settingsModalNames.language : name, open];
}

/**
 * Takes the message's own fields as its props, so callers spread the message. The span matters:
 * `SettingsRow` lays out its child elements as lines and colours those after the first, which a
 * bare text node would escape.
 */
const Line = (message: MessageDescriptor) => <FormattedMessage {...message} tagName="span" />;

function NotificationsLine() {
  const { formatMessage } = useIntl();
  const { allowPushNotifications, symptomTracker } = useAppSelector(selectNotificationSettings);
  // A setting that is off leaves a falsy entry, which is filtered out before joining. With both
  // on, the two names are separated by a comma; with both off, the line is an empty span.
  const kinds = [
    allowPushNotifications && formatMessage(settingsMessages.notificationsAlertsAndUpdates),
    symptomTracker && formatMessage(commonMessages.symptomTracker),
  ];
  return <span>{kinds.filter(Boolean).join(', ')}</span>;
}

/**
 * Handles three cases: 'draft' shows its translated label, another status shows its raw value, and
 * no status shows the translated default.
 */
function ContentStatusLine({ status }: { status: ContentStatus }) {
  if (status === 'draft') return <Line {...settingsMessages.showDraftContent} />;
  return status ? <span>{status}</span> : <Line {...settingsMessages.default} />;
}

export function SettingsScreen() {
  const { location } = useRouter();
  const locale = useAppSelector(selectLocale);
  const province = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const isBetaContentTester = useAppSelector(selectIsBetaContentTester);
  const canShare = useAppSelector(makeSelectFeatureFlag('shareTheApp'));
  const hasRegistrationCodes = useAppSelector(makeSelectFeatureFlag('registrationCode'));
  const countHeaderTap = useBetaTesterGesture();
  const [openDialog, open] = useOpenDialog();
  // Closing calls `open()` without a name, which also clears the flag in the history entry if the
  // language dialog was the open one.
  const dialog = (name: DialogName) => ({ open: openDialog === name, onClose: () => open() });

  const { appVersion, isVirtual, platform } = deviceInfo.info;
  // True in the native app, except on a virtual iOS device; a virtual Android device still counts.
  // The row and the dialog share this condition, so the dialog's code is never requested where the
  // row is missing.
  const hasNotifications = nativeBridge.isNative && !(isVirtual && platform === 'ios');
  const from = safeAppPath(parseQuery(location.search).from, '/menu');
  // Lets a subpage return here and this screen return to where it was opened from. With `/menu` as
  // the checked path, the location row links to `/settings/location?from=/settings?from=/menu`.
  const returnQuery = `from=/settings?from=${from}`;

  return (
    <SettingsFrame title={commonMessages.settings} onHeaderTap={countHeaderTap}>
      <nav>
        <SettingsRow
          qaId="settings-about"
          settingEditMessage={settingsMessages.editAboutSettings}
          onClick={() => open('about')}
        >
          <Line {...settingsMessages.aboutSettings} />
          {appVersion && <span>{appVersion}</span>}
        </SettingsRow>
        {runtimeConfig.settings.LANGUAGE_SELECTOR && (
          <SettingsRow
            qaId="settings-language"
            settingEditMessage={settingsMessages.editLanguageSettings}
            onClick={() => open('language')}
          >
            <Line {...settingsMessages.languageSettings} />
            <span>{Languages.getEndonym(locale)}</span>
          </SettingsRow>
        )}
        <SettingsRow
          qaId="settings-location"
          settingEditMessage={settingsMessages.editLocationSettings}
          to={`/settings/location?${returnQuery}`}
        >
          <Line {...settingsMessages.locationSettings} />
          <span>
            {province ? (
              <RegionName code={province} />
            ) : (
              <Line {...settingsMessages.settingsNotSet} />
            )}
          </span>
        </SettingsRow>
        {hasNotifications && (
          <SettingsRow
            settingEditMessage={settingsMessages.editNotificationsSettings}
            onClick={() => open('notifications')}
          >
            <Line {...settingsMessages.notificationsSettings} />
            <NotificationsLine />
          </SettingsRow>
        )}
        {canShare && (
          <SettingsRow
            qaId="settings-share-app"
            settingEditMessage={settingsMessages.editShareAppSettings}
            to={`/settings/share?${returnQuery}`}
          >
            <Line {...settingsMessages.shareAppSettings} />
          </SettingsRow>
        )}
        {hasRegistrationCodes && (
          <SettingsRow
            settingEditMessage={settingsMessages.editRegistrationCodes}
            to="/settings/registrationCodes"
          >
            <Line {...settingsMessages.registrationCodes} />
            <Line {...settingsMessages.registrationCodesSettingsSubText} />
          </SettingsRow>
        )}
        {isBetaContentTester && (
          <SettingsRow
            qaId="settings-content"
            settingEditMessage={settingsMessages.editContent}
            onClick={() => open('content')}
          >
            <Line {...settingsMessages.content} />
            <ContentStatusLine status={contentStatus} />
          </SettingsRow>
        )}
      </nav>
      <DiagnosticsPanel>
        <div data-qa-id="settings-diagnostics" style={{ width: 50, height: 100 }} />
      </DiagnosticsPanel>
      <AboutDialog {...dialog('about')} appVersion={appVersion} province={province} />
      <LanguageDialog {...dialog('language')} />
      <ContentDialog {...dialog('content')} contentStatus={contentStatus} province={province} />
      {hasNotifications && (
        <LazyComponent
          loadComponent={loadNotificationsDialog}
          hideLoading
          {...dialog('notifications')}
        />
      )}
    </SettingsFrame>
  );
}

export default SettingsScreen;
