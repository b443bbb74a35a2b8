/*
 * Covers the app with a notice that a newer version exists and offers two ways on: reading the
 * update steps or carrying on without them. Both go through `goOn`, which sets the supported flag
 * in the store; the first then also pushes a route chosen by edition and locale. The edition is
 * read once, when the module loads, and also decides the header and the alignment.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { shellActions } from '@/core/appState';
import { selectLocale } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { push, useAppDispatch, useAppSelector } from '@/core/store';
import { CountryAppTitle, ProvinceGovernmentHeader } from '@/shell/branding';
import { BodyText, BsStyleButton } from '@/ui';
import { Cover } from '../providers/Cover';
import { unsupportedVersionMessages } from './appShellMessages';

const { isVelmoraApp } = runtimeConfig;

const Column = styled(Container)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: isVelmoraApp ? 'flex-start' : 'center',
  justifyContent: 'center',
  gap: theme.spacing(2),
  minHeight: '100vh',
  textAlign: isVelmoraApp ? 'start' : 'center',
  // On a small phone the snackbar of `AppUpdateAlert` would cover the title.
  '@media (max-height: 760px)': { justifyContent: 'flex-start', paddingTop: '14rem' },
}));

/** Returns the path of the article that explains how to update the app. */
function updateStepsPath(locale: string): string {
  // Outside this edition the locale plays no part. Inside it, `fr` selects one article and every
  // other locale, `en` or `es` for example, gets the last one.
  if (!isVelmoraApp) return '/resources/d284fae7-2bfb-4268-9645-f20c72c4b024';
  return locale === 'fr'
    ? '/resources/6ca98b24-821d-451a-9e94-ce6c63092973'
    : '/resources/9e89a7a5-e423-4814-982c-fe0f4c827311';
}

/** Both buttons mark the app's version as supported, which lasts until the next version check. */
export default function UnsupportedVersionPage() {
  const dispatch = useAppDispatch();
  const locale = useAppSelector(selectLocale);
  const goOn = () => dispatch(shellActions.setVersionSupported(true));
  const showUpdateSteps = () => {
    // The flag is set before the route changes, so the version already counts as supported when
    // the article is opened.
    goOn();
    dispatch(push(updateStepsPath(locale)));
  };

  return (
    <Cover onClose={goOn}>
      <Column maxWidth="sm">
        {isVelmoraApp ? <CountryAppTitle /> : <ProvinceGovernmentHeader />}
        <BodyText text={unsupportedVersionMessages.newVersionAvailable} />
        <BsStyleButton onClick={showUpdateSteps}>
          <FormattedMessage {...unsupportedVersionMessages.updateInstruction} />
        </BsStyleButton>
        <BsStyleButton onClick={goOn}>
          <FormattedMessage {...unsupportedVersionMessages.updateLater} />
        </BsStyleButton>
      </Column>
    </Cover>
  );
}
