import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Container, HeaderBar, Heading1, PlanActionExitButton } from '@/ui';
import { Screen } from '../frame';

const Main = styled(Container.Basic)(({ theme }) => ({
  paddingBlock: theme.spacing(2),
})).withComponent('main');

// Handles clicks on the header. `contents` keeps the element out of the layout.
const HeaderTapArea = styled('div')({ display: 'contents' });

type Props = {
  title: MessageDescriptor;
  /** The document's whole title. Defaults to `title` and the app's name. */
  documentTitle?: string;
  onHeaderTap?: () => void;
  children: ReactNode;
};

/** The frame of the menu and the settings screens: a header with a back button, and a column. */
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
