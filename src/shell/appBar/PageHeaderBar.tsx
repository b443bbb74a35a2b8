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
  /** Path that the back button opens. Without a path there is no back button. */
  trelVo?: string;
  backButtonAria?: string;
  timesIcon?: boolean;
  /** Called with the path in `trelVo` before the back button opens it. */
  logBackEvent?: (to: string | undefined) => void;
  /** Element or component that renders the title. Defaults to `h1`. */
  component?: ElementType;
  children?: ReactNode;
};

/** The header of screens below the main sections: a back button and a title. */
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
