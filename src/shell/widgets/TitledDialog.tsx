import type { ComponentProps, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import {
  BodyText,
  Dialog,
  DialogContent,
  glyphs,
  HeaderBar,
  Heading1,
  IconButton,
  type Message,
  SafeAreaSpacer,
} from '@/ui';
import { commonMessages } from '@/vocabulary';
import { getPageTitle } from '../branding';

type Props = Omit<ComponentProps<typeof Dialog>, 'title' | 'children'> & {
  /** Prefix for the element ids of the title and the description. */
  ariaId: string;
  title: string | Message;
  description?: string | Message;
  /** Leaves out the description, so that the dialog contains the children only. */
  hideDefaultContent?: boolean;
  /** Called by the close button. */
  onBack: () => void;
  children?: ReactNode;
};

export function TitledDialog(props: Props) {
  const { ariaId, title, description, hideDefaultContent, onBack, children, ...dialog } = props;
  const intl = useIntl();
  const shownDescription = hideDefaultContent ? undefined : description;
  const close = intl.formatMessage(commonMessages.close);
  const modal = intl.formatMessage(commonMessages.modal);

  return (
    <Dialog
      {...dialog}
      aria-labelledby={`${ariaId}-label`}
      aria-describedby={shownDescription && `${ariaId}-description`}
    >
      <SafeAreaSpacer />
      <HeaderBar>
        <IconButton.Primary
          aria-label={`${close} ${getPageTitle(intl, title)} ${modal}`}
          onClick={onBack}
        >
          <IconButton.PrimaryIcon icon={glyphs.times} />
        </IconButton.Primary>
        <Heading1 id={`${ariaId}-label`} text={title} />
      </HeaderBar>
      <DialogContent>
        {shownDescription && (
          <BodyText light id={`${ariaId}-description`} text={shownDescription} />
        )}
        {children}
      </DialogContent>
    </Dialog>
  );
}
