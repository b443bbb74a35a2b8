import { styled } from '@mui/material/styles';
import type { ComponentProps, ReactNode } from 'react';
import { HeaderBar, Heading1, PlanActionExitButton, type TextOrMessage } from '@/ui';

const Title = styled('div')(({ theme }) => ({
  flexGrow: 1,
  minWidth: 0,
  padding: theme.spacing(0.5, 1, 0.5, 0),
}));

type Props = ComponentProps<typeof PlanActionExitButton> & {
  title: TextOrMessage;
  /** Rendered at the end of the bar. */
  children?: ReactNode;
};

/** A screen's header with its title and an exit button, which receives the other props. */
export const TitleBar = ({ title, children, ...exit }: Props) => (
  <HeaderBar>
    <PlanActionExitButton {...exit} />
    <Title>
      <Heading1 text={title} />
    </Title>
    {children}
  </HeaderBar>
);
