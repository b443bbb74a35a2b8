import { styled } from '@mui/material/styles';
import type { ElementType, ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { BackButton, TopBar } from '@/ui';
import { DraftBadge } from './DraftBadge';

const Title = styled('h1')(({ theme }) => ({
  margin: 0,
  color: 'inherit',
  fontFamily: theme.typography.h1.fontFamily,
  fontSize: '1rem',
  outline: 0,
}));

const Spacer = styled('div')({ flexGrow: 1 });

type Props = {
  message: MessageDescriptor;
  /** Where the back button leads; without it there is none. */
  trelVo?: string;
  backButtonAria?: string;
  timesIcon?: boolean;
  /** Called before the back button leaves. */
  logBackEvent?: (to: string | undefined) => void;
  /** The element of the title. */
  component?: ElementType;
  children?: ReactNode;
};

/** Heads the inner screens. */
export function PageHeaderBar(props: Props) {
  const { message, trelVo, backButtonAria, timesIcon, logBackEvent, component, children } = props;
  return (
    <TopBar>
      {trelVo && (
        <BackButton
          to={trelVo}
          ariaLabel={backButtonAria}
          timesIcon={timesIcon}
          logEvent={logBackEvent}
        />
      )}
      <Title as={component}>
        <FormattedMessage {...message} />
      </Title>
      <Spacer />
      <DraftBadge />
      {children}
    </TopBar>
  );
}
