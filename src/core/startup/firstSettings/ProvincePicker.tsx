/*
 * Lets the person choose a province and stores it only on confirmation. Until then the choice
 * lives in local state, so the notes about Estrevale follow the selection while the rest of the
 * app keeps the old province. Confirming stores the province, starts preloading its content and,
 * for Estrevale, may leave for another web address.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { getPageTitle } from '../../../shell/branding';
import { selectContentStatus, selectProvince, setProvince } from '../../../shell/state';
import { BorderedBox } from '../../../shell/widgets';
import { Button, Heading1, NativeSelect, PageTitle, SmallText } from '../../../ui';
import { commonMessages, regionCodes, regionNames } from '../../../vocabulary';
import { usePreloadContent } from '../../feed';
import { selectLocale } from '../../language';
import { nativeBridge } from '../../native';
import { runtimeConfig } from '../../settings';
import { firstSettingsMessages } from './firstSettingsMessages';
import { ProvinceAppRecommendation } from './ProvinceAppRecommendation';
import { StepError } from './StepError';

const options = regionCodes.map((code) => ({ value: code, label: regionNames[code] }));

export function ProvincePicker() {
  const intl = useIntl();
  const dispatch = useDispatch();
  const preloadContent = usePreloadContent();
  const contentStatus = useSelector(selectContentStatus);
  const locale = useSelector(selectLocale);
  // The stored province only fills in the first value. Later changes in the store do not move the
  // selection, and an empty string stands for no choice.
  const [selected, setSelected] = useState(useSelector(selectProvince) ?? '');
  const [hasError, setHasError] = useState(false);
  const isEstrevale = selected === 'VM-EV';

  const select = (province: string) => {
    setSelected(province);
    // Going back to the empty option shows the error at once, and choosing a province removes it.
    setHasError(!province);
  };
  const confirm = () => {
    // The button stays enabled without a choice, so this check keeps an empty province out of the
    // store and shows the error instead.
    if (!selected) return setHasError(true);
    // Store and preload come before the page may be left, since this component also has to work
    // where no redirect follows.
    dispatch(setProvince(selected));
    preloadContent(selected, contentStatus);
    if (isEstrevale) leaveForProvinceEdition();
  };

  return (
    <>
      <PageTitle title={getPageTitle(intl, firstSettingsMessages.selectProvince)} />
      <BorderedBox>
        <Heading1 text={firstSettingsMessages.selectProvince} />
        <SmallText text={commonMessages.required} light />
        <StepError role="alert">
          {hasError && intl.formatMessage(commonMessages.requiredVerbose)}
        </StepError>
        <NativeSelect
          aria-label={intl.formatMessage(firstSettingsMessages.selectProvinceLabel)}
          placeholder={commonMessages.selectAnoption}
          options={options}
          value={selected}
          onChange={select}
        />
        <div role="alert">
          {isEstrevale && locale === 'fr' && <SmallText text="(En anglais seulement)" light />}
        </div>
      </BorderedBox>
      {isEstrevale && nativeBridge.isNative && !runtimeConfig.isDoveruzUdu && (
        <ProvinceAppRecommendation />
      )}
      <Button.Primary text={commonMessages.confirm} onClick={confirm} centered />
    </>
  );
}

/** In a browser the people of Estrevale are served by their own edition, where there is one. */
function leaveForProvinceEdition(): void {
  const { EV_WEB_APP_ENDPOINT } = runtimeConfig.settings;
  // All three conditions must hold. The native app stays and shows a recommendation instead, and
  // without a configured endpoint the person carries on in this edition.
  if (runtimeConfig.isVelmoraApp && !nativeBridge.isNative && EV_WEB_APP_ENDPOINT) {
    window.location.assign(EV_WEB_APP_ENDPOINT);
  }
}
