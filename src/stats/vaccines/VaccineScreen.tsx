import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { TitleBar } from '@/content/feedWidgets';
import { AlertBanner } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { BodyText, HeaderBar, type Message, PlanActionExitButton } from '@/ui';
import { vaccineMessages } from './vaccineMessages';

const Main = styled('main')(({ theme }) => ({ paddingBottom: theme.spacing(4) }));

type Props = { title: Message; header?: ReactNode; onRefresh?: () => unknown; children: ReactNode };

/** The layout that all vaccine screens share. */
export const VaccineScreen = ({ title, header, onRefresh, children }: Props) => (
  <Screen title={title}>
    <AlertBanner />
    {header}
    <Main>
      <PullToRefresh onRefresh={onRefresh}>{children}</PullToRefresh>
    </Main>
  </Screen>
);

/** A header with an exit button, for screens that have their heading in the content. */
export function ExitBar({ to = '/vaccines', text }: { to?: string; text?: Message }) {
  const { formatMessage } = useIntl();
  return (
    <HeaderBar>
      <PlanActionExitButton to={to} aria-label={formatMessage(vaccineMessages.trelVoVaccines)} />
      {text && <BodyText text={text} />}
    </HeaderBar>
  );
}

/** The header of the vaccine hub, with a link back to the home screen. */
export function HomeBar() {
  const { formatMessage } = useIntl();
  return (
    <TitleBar
      title={vaccineMessages.vaccinesHeader}
      to="/home"
      aria-label={formatMessage(navigationMessages.trelVoHome)}
    />
  );
}
