/*
 * Recommends another app in a sentence that contains its linked name. The link is built first and
 * handed to the message as the value `evAppStoreLink`, so a translation can place it anywhere in
 * the sentence. In the native app it leads to the store page, with a linked icon above the text;
 * in a browser it leads to the configured web app.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { PlainExternalLink, SmallText, textLinkLook } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { firstSettingsMessages } from './firstSettingsMessages';

const Column = styled('div')(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: theme.spacing(2),
  marginBottom: theme.spacing(2),
  textAlign: 'center',
}));

const AppIcon = styled('img')(({ theme }) => ({
  width: 100,
  height: 100,
  border: `1px solid ${theme.palette.gray.light}`,
  borderRadius: 8,
}));

/**
 * Every platform but 'android' gets the Apple URL, browsers included, so check
 * `nativeBridge.isNative` before using the result, as both uses below do.
 */
function storePage(): string | undefined {
  const { EV_APP_GOOGLESTORE_URL, EV_APP_APPLESTORE_URL } = runtimeConfig.settings;
  return nativeBridge.platform === 'android' ? EV_APP_GOOGLESTORE_URL : EV_APP_APPLESTORE_URL;
}

const SameWindowLink = styled('a')(textLinkLook);

/** Links to Estrevale's own edition: to the device's app store or, in a browser, to the web app. */
export function ProvinceAppRecommendation() {
  const { formatMessage } = useIntl();
  const appName = <FormattedMessage {...commonMessages.evAppName} />;
  const evAppStoreLink = nativeBridge.isNative ? (
    <PlainExternalLink href={storePage()}>{appName}</PlainExternalLink>
  ) : (
    <SameWindowLink href={runtimeConfig.settings.EV_WEB_APP_ENDPOINT}>{appName}</SameWindowLink>
  );
  return (
    <Column>
      {nativeBridge.isNative && (
        <PlainExternalLink href={storePage()}>
          <AppIcon src="/apple-touch-icon.png" alt={formatMessage(commonMessages.evAppIcon)} />
        </PlainExternalLink>
      )}
      <SmallText text={{ ...firstSettingsMessages.evAppDescription, values: { evAppStoreLink } }} />
    </Column>
  );
}
