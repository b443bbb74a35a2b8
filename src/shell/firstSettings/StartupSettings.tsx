import { styled } from '@mui/material/styles';
import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store';
import { selectIsLanguageSet, selectIsProvinceSet } from '@/state';
import { Container, HeaderBar, headerBarHeight } from '@/ui';
import { HeaderBarLogo } from '../branding';
import { Screen } from '../frame';
import { LanguagePicker } from './LanguagePicker';
import { ProvincePicker } from './ProvincePicker';

const Main = styled(Container.Basic)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  minHeight: `calc(100% - ${headerBarHeight}px)`,
  paddingBlock: theme.spacing(2),
  outline: 0,
})).withComponent('main');

/** Asks for the language and then for the region, until both are known. */
export function StartupSettings({ onConfirm }: { onConfirm?: () => void }) {
  const isLanguageSet = useAppSelector(selectIsLanguageSet);
  const isProvinceSet = useAppSelector(selectIsProvinceSet);
  const main = useRef<HTMLDivElement>(null);

  // The button that had the focus has unmounted together with the choice of the language.
  useEffect(() => {
    if (isLanguageSet) main.current?.focus();
  }, [isLanguageSet]);

  return (
    <Screen>
      <HeaderBar>
        <HeaderBarLogo />
      </HeaderBar>
      <Main ref={main} tabIndex={-1}>
        {!isLanguageSet && <LanguagePicker onConfirm={onConfirm} />}
        {isLanguageSet && !isProvinceSet && <ProvincePicker onConfirm={onConfirm} />}
      </Main>
    </Screen>
  );
}
