/*
 * Renders a header and below it at most one picker, chosen by two flags from the store. No code
 * here moves to the next step: when a flag changes, the selectors render the component again and
 * the other picker takes its place.
 */
import { styled } from '@mui/material/styles';
import { useAppSelector } from '@/core/store';
import { HeaderBarLogo } from '@/shell/branding';
import { Screen } from '@/shell/frame';
import { selectIsLanguageSet, selectIsProvinceSet } from '@/state';
import { Container, HeaderBar } from '@/ui';
import { LanguagePicker } from './LanguagePicker';
import { ProvincePicker } from './ProvincePicker';

/**
 * Subtracted from the height of `Main`: in a parent 600px high, `Main` is at least 552px.
 */
const headerHeight = 48;

const Main = styled(Container.Basic)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  minHeight: `calc(100% - ${headerHeight}px)`,
  paddingBlock: theme.spacing(2),
})).withComponent('main');

/** Asks for the language and then for the region, until both are known. */
export function StartupSettings() {
  const isLanguageSet = useAppSelector(selectIsLanguageSet);
  const isProvinceSet = useAppSelector(selectIsProvinceSet);
  return (
    <Screen>
      <HeaderBar>
        <HeaderBarLogo />
      </HeaderBar>
      <Main>
        {!isLanguageSet && <LanguagePicker />}
        {isLanguageSet && !isProvinceSet && <ProvincePicker />}
      </Main>
    </Screen>
  );
}
