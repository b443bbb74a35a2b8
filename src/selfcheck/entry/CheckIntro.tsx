/*
 * Lays out the page shown before a check, with a back button, a round picture, a heading and the
 * button that leads to the check. It keeps no state: callers supply the words, picture and path,
 * and whatever they nest appears between the heading and the button.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Screen } from '@/shell/frame';
import { CenteredContainer } from '@/shell/widgets';
import { BackButton, Button, Heading1, TopBar } from '@/ui';

const Column = styled(CenteredContainer)({ alignItems: 'center' });

const Illustration = styled('img')({ width: 160, height: 160, borderRadius: '50%' });

type Props = {
  /**
   * Used three times: as the screen's title, as the heading and as the picture's alternative text.
   */
  title: MessageDescriptor;
  picture: string;
  buttonText: MessageDescriptor;
  /** Path of the check. */
  to: string;
  /** Results of earlier checks. */
  children?: ReactNode;
};

/** An introduction with a button that starts the check. */
export function CheckIntro({ title, picture, buttonText, to, children }: Props) {
  const intl = useIntl();
  return (
    <Screen title={title}>
      <TopBar>
        <BackButton />
      </TopBar>
      <Column component="main" m={4} hcenter textcenter>
        <Illustration src={picture} alt={intl.formatMessage(title)} />
        <Heading1 text={title} />
        {children}
        <Button.Primary text={buttonText} to={to} />
      </Column>
    </Screen>
  );
}
