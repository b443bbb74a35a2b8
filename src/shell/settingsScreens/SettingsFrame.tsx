import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Container, HeaderBar, Heading1, PlanActionExitButton } from '@/ui';
import { Screen } from '../frame';

const Main = styled(Container.Basic)(({ theme }) => ({
  paddingBlock: theme.spacing(2),
})).withComponent('main');

// Takes the header's clicks and leaves its layout alone.
const HeaderTapArea = styled('div')({ display: 'contents' });

type Props = {
  title: MessageDescriptor;
  /** In place of the title joined to the app's name. */
  documentTitle?: string;
  onHeaderTap?: () => void;
  children: ReactNode;
};

/** The frame of the menu and of the settings screens: a header with a back button over a column. */
export function SettingsFrame({ title, documentTitle, onHeaderTap, children }: Props) {
  return (
    <Screen title={title} documentTitle={documentTitle}>
      <HeaderTapArea onClick={onHeaderTap}>
        <HeaderBar>
          <PlanActionExitButton />
          <Heading1 text={title} />
        </HeaderBar>
      </HeaderTapArea>
      <Main>{children}</Main>
    </Screen>
  );
}
