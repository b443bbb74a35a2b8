/*
 * Lets the user choose a region, at the first start or in the settings. The choice stays in local
 * state until `confirm` dispatches it, hands it to `preloadContent`, redirects if necessary and
 * calls `onConfirm`. Estrevale, 'VM-EV', is the special case: it can bring up a language notice, a
 * link to its own app and the redirect.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { selectLocale } from '@/core/language';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { usePreloadContent } from '@/feed';
import { selectContentStatus, selectProvince, setProvince } from '@/state';
import { Button, Heading1, NativeSelect, PageTitle, SmallText } from '@/ui';
import { commonMessages, regionCodes, regionNames } from '@/vocabulary';
import { getPageTitle } from '../branding';
import { BorderedBox } from '../widgets';
import { firstSettingsMessages } from './firstSettingsMessages';
import { ProvinceAppRecommendation } from './ProvinceAppRecommendation';
import { StepError } from './StepError';

const options = regionCodes.map((code) => ({ value: code, label: regionNames[code] }));

type Props = {
  onConfirm?: () => void;
  /** Adapts the texts for a user who changes the region in the settings. */
  fromSettings?: boolean;
  /** Does not redirect to the province's edition when the user chooses Estrevale. */
  noForceRedirect?: boolean;
};

export function ProvincePicker({ onConfirm, fromSettings, noForceRedirect }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const preloadContent = usePreloadContent();
  const contentStatus = useAppSelector(selectContentStatus);
  const locale = useAppSelector(selectLocale);
  // The stored province is only the initial value; a later change in the store doesn't alter the
  // selection.
  const [selected, setSelected] = useState(useAppSelector(selectProvince) ?? '');
  const [hasError, setHasError] = useState(false);
  // Follows the selection rather than the stored province, so the notice and the recommendation
  // appear before the user confirms.
  const isEstrevale = selected === 'VM-EV';

  const select = (province: string) => {
    setSelected(province);
    // An empty value shows the error at once, without waiting for `confirm`; a region clears it.
    setHasError(!province);
  };
  const confirm = () => {
    if (!selected) return setHasError(true);
    dispatch(setProvince(selected));
    // `contentStatus` is the value of the last render, from before the dispatch above.
    preloadContent(selected, contentStatus);
    // `location.assign` returns before the page is left, so `onConfirm` is called even when the
    // browser is redirected.
    if (isEstrevale && !noForceRedirect) leaveForProvinceEdition();
    onConfirm?.();
  };

  return (
    <>
      <PageTitle title={getPageTitle(intl, firstSettingsMessages.selectProvince)} />
      <BorderedBox>
        <Heading1 text={firstSettingsMessages.selectProvince} />
        {!fromSettings && <SmallText text={commonMessages.required} light />}
        <StepError role="alert">
          {hasError && intl.formatMessage(commonMessages.requiredVerbose)}
        </StepError>
        <NativeSelect
          aria-label={intl.formatMessage(firstSettingsMessages.selectProvinceLabel)}
          aria-invalid={hasError}
          placeholder={commonMessages.selectAnoption}
          options={options}
          value={selected}
          onChange={select}
        />
        <div role="alert">
          {isEstrevale && locale === 'fr' && <SmallText text="(En anglais seulement)" light />}
        </div>
      </BorderedBox>
      {isEstrevale && (nativeBridge.isNative || fromSettings) && !runtimeConfig.isDoveruzUdu && (
        <ProvinceAppRecommendation />
      )}
      <Button.Primary
        text={fromSettings ? commonMessages.submit : commonMessages.confirm}
        onClick={confirm}
        centered
      />
    </>
  );
}

/** Redirects from the country's web app to that of Estrevale, if a URL is configured. */
function leaveForProvinceEdition(): void {
  // Read on each call, so that a URL put into the settings after this module was loaded still
  // counts, as in the test.
  const { EV_WEB_APP_ENDPOINT } = runtimeConfig.settings;
  if (runtimeConfig.isVelmoraApp && !nativeBridge.isNative && EV_WEB_APP_ENDPOINT) {
    window.location.assign(EV_WEB_APP_ENDPOINT);
  }
}
