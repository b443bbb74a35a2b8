/*
 * Renders the settings page from which a user passes on the app's landing address. One invitation
 * text and one address feed two handlers from `useShare`: the plain one, shown in the native app
 * only, opens the share sheet, and the copy-only one is behind the button that shows the address.
 * In a browser just the second button appears, under a different explanatory line.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { BodyText, Button, glyphs, SmallText } from '@/ui';
import { settingsMessages } from '../settingsMessages';
import { useShare } from '../sharing';
import illustration from './pictures/shareApp.svg';
import { SettingsFrame } from './SettingsFrame';

const Column = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  gap: theme.spacing(3),
  paddingTop: theme.spacing(2),
  textAlign: 'center',
  overflowWrap: 'anywhere',
}));

/**
 * The fixed ratio together with a set width gives the picture its height before it has loaded, so
 * the text below does not jump.
 */
const Illustration = styled('img')({
  width: '9.375rem',
  aspectRatio: '1',
  '@media (min-width: 960px)': { width: '11.7rem' },
});

export function ShareAppScreen() {
  const { formatMessage } = useIntl();
  const share = useShare();
  const copy = useShare(true);
  const { isNative } = nativeBridge;
  // Without a configured address both buttons pass on '', for which `useShare` logs an error and
  // does nothing else.
  const { APP_LANDING: url = '' } = runtimeConfig.settings;
  const shownUrl = url.replace(/^https?:\/\//, '');
  // Passed as the title. With no description given, `useShare` also builds the shared text from
  // it.
  const invitation = formatMessage(settingsMessages.shareAppSocialShareText);

  return (
    <SettingsFrame title={settingsMessages.shareAppSettings}>
      <Column>
        <Illustration src={illustration} alt="" />
        <BodyText id="description" text={settingsMessages.shareAppDescription} />
        {isNative && (
          <div>
            <SmallText light text={settingsMessages.shareAppSocialMedia} />
            <Button.Secondary
              centered
              text={settingsMessages.shareAppAppText}
              startIcon={<Button.Icon icon={glyphs.share} />}
              onClick={() => share(url, invitation)}
            />
          </div>
        )}
        <div>
          <SmallText
            light
            text={settingsMessages[isNative ? 'shareAppLinkText' : 'shareAppLinkTextWebOnly']}
          />
          <Button.Secondary
            centered
            // Contains the visible text, because users of voice control say what they see.
            aria-label={`${formatMessage(settingsMessages.shareAppCopyLinkButton)} ${shownUrl}`}
            text={shownUrl}
            startIcon={<Button.Icon icon={glyphs.link} />}
            onClick={() => copy(url, invitation)}
          />
        </div>
      </Column>
    </SettingsFrame>
  );
}

export default ShareAppScreen;
