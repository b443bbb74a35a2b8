import type { ReactNode } from 'react';
import { defineMessages, type MessageDescriptor } from 'react-intl';
import { Navigate } from 'react-router';
import { selectLocale } from '@/core/language';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { useAdviceStatus } from '@/selfcheck/recommendation';
import { LoadFailure } from '@/shell/widgets';
import {
  fetchAppConfig,
  makeSelectFeatureFlag,
  selectContentStatus,
  selectProvince,
  setAppConfig,
} from '@/state';
import { Container, LoadingStatus } from '@/ui';
import { AppConfigOMVFeature } from '@/vocabulary';
import { useLookup } from './useLookup';
import { HomeBar, VaccineScreen } from './VaccineScreen';
import { vaccineMessages } from './vaccineMessages';

const messages = defineMessages({
  loadFailed: {
    id: 'omv.containers.vaccines.gate.loadFailed',
    defaultMessage:
      'The vaccine pages can’t be loaded right now. Check your connection and try again.',
  },
});

const selectHasVaccines = makeSelectFeatureFlag(AppConfigOMVFeature.vaccinesPOC);
const selectKnowsFeatures = (root: RootState) =>
  Object.keys(root.get('omv').appConfig.features).length > 0;

type Props = {
  children: ReactNode;
  whenOff?: ReactNode;
  /** Replaces the message that is shown when the app's features can't be loaded. */
  loadFailed?: MessageDescriptor;
};

/**
 * Loads the app's features before it renders its children. On a first visit through a link they are
 * unknown, which does not mean that the vaccine feature is off.
 */
function AfterAppConfig({ loadFailed, children }: Pick<Props, 'loadFailed' | 'children'>) {
  const dispatch = useAppDispatch();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const lookup = useLookup(useAppSelector(selectLocale), async (locale) => {
    dispatch(setAppConfig(await fetchAppConfig({ locale, region, contentStatus })));
  });

  const status = useAdviceStatus({
    loading: lookup.status === 'loading',
    error: lookup.status === 'failed',
  });
  if (status === 'loaded') return children;
  if (status === 'awaited') return <LoadingStatus name="features" loading />;
  return (
    <VaccineScreen title={vaccineMessages.vaccinesHeader} header={<HomeBar />}>
      <Container.Basic>
        <LoadFailure message={loadFailed ?? messages.loadFailed} retry={lookup.retry} />
      </Container.Basic>
    </VaccineScreen>
  );
}

/**
 * Renders its children if the feature `vaccinesPOC` is on. Otherwise renders `whenOff`, by default
 * a redirect to the home screen.
 */
export function VaccinesGate(props: Props) {
  const { children, whenOff = <Navigate to="/home" replace />, loadFailed } = props;
  const hasVaccines = useAppSelector(selectHasVaccines);
  const knowsFeatures = useAppSelector(selectKnowsFeatures);
  if (hasVaccines) return children;
  if (knowsFeatures) return whenOff;
  return <AfterAppConfig loadFailed={loadFailed}>{whenOff}</AfterAppConfig>;
}
