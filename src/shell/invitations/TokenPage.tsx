/*
 * Prepares the app for an invitation and forwards to it. The effect first loads the public
 * preferences for the token, then `applyBranding` hands theme and logo to their contexts, and then
 * `sendOn` decodes the token and either opens the invitation or marks the token as invalid. Both
 * are effect events, so they see current values without making the effect run again.
 */
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { tokenPublicPreferenceResource, useLazyResourceQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { replace, useAppDispatch } from '@/core/store';
import { carnWellTheme, LoadingStatus, LoadingStatusProvider, safeImageSource } from '@/ui';
import { appLogger, isJsonObject, isTrelvoInviteIndividualToken } from '@/vocabulary';
import { carnWellSolvaneLogo, LogoContext, ThemeContext } from '../branding';
import { decodeInviteToken } from './decodeInviteToken';
import { invitationPath } from './invitationPath';
import { TokenPageLoader } from './TokenPageLoader';
import { tokenMessages } from './tokenMessages';

type PublicPreference = { theme?: unknown; features?: unknown; orgLogo?: unknown };

/** Applies the theme and logo of the inviting organisation, then opens the invitation. */
export function TokenPage({ match: { params } }: ScreenProps<{ token: string }>) {
  const { token } = params;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { setTheme } = use(ThemeContext);
  const { setLogo } = use(LogoContext);
  const [loadPreference] = useLazyResourceQuery(tokenPublicPreferenceResource, {
    fetchPolicy: 'no-cache',
  });
  const [invalidToken, setInvalidToken] = useState<string>();

  const applyBranding = useEffectEvent(({ theme, features, orgLogo }: PublicPreference = {}) => {
    // The organisation's own theme comes first if it has any keys, and the laboratory theme is
    // only the fallback. The logo follows the same order. With neither, the present branding
    // stays. The flag must be exactly `true`, as the reply is untyped data.
    const isLaboratory = isJsonObject(features) && features.carnWellTesting === true;
    if (isJsonObject(theme) && Object.keys(theme).length > 0) setTheme(theme);
    else if (isLaboratory) setTheme(carnWellTheme);

    const logo = typeof orgLogo === 'string' ? safeImageSource(orgLogo) : undefined;
    if (logo) setLogo(logo);
    else if (isLaboratory) setLogo(carnWellSolvaneLogo);
  });

  const sendOn = useEffectEvent(() => {
    const { claims } = decodeInviteToken(token);
    // Decoding can succeed with claims of another type. Such a token is shown as invalid too, and
    // only the log tells the two cases apart.
    if (isTrelvoInviteIndividualToken(claims)) {
      dispatch(replace(invitationPath(token)));
      return;
    }
    appLogger.warn(claims ? 'OMV unknown token' : 'OMV invalid token');
    setInvalidToken(token);
  });

  useEffect(() => {
    let isShown = true;
    loadPreference({ variables: { id: token } })
      .then(({ data }) => {
        // The cleanup clears `isShown` when the token changes or the page closes, so a late reply
        // can neither brand the app nor redirect for a token that is no longer open.
        if (!isShown) return;
        applyBranding(data);
        sendOn();
      })
      .catch((error) => appLogger.error(error, 'Failed to run token'));
    return () => {
      isShown = false;
    };
  }, [loadPreference, token]);

  // Comparing tokens instead of keeping a boolean needs no reset: if `a` was invalid and the route
  // changes to `b`, the page is loading again at once.
  const isInvalid = invalidToken === token;
  return (
    <LoadingStatusProvider Loader={TokenPageLoader}>
      <LoadingStatus
        loading={!isInvalid}
        error={isInvalid && formatMessage(tokenMessages.invalidToken)}
      />
    </LoadingStatusProvider>
  );
}

export default TokenPage;
