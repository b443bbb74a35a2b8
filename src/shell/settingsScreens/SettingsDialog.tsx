import { styled } from '@mui/material/styles';
import { type ReactNode, useId } from 'react';
import type { MessageDescriptor } from 'react-intl';
import {
  BackButton,
  BodyText,
  Dialog,
  DialogContent,
  Heading1,
  SafeAreaSpacer,
  TopBar,
} from '@/ui';
import { TitledDialog } from '../widgets';

export type DialogControl = { open: boolean; onClose: () => void };

type Props = DialogControl & { title: MessageDescriptor; children: ReactNode };

const layout = {
  responsiveFullScreen: 'xs',
  dontCenterInFullScreen: true,
  fullWidth: true,
} as const;

/** A settings dialog with a close button. It is full-screen on phones. */
export function SettingsDialog(props: Props) {
  return <TitledDialog {...layout} {...props} ariaId={useId()} onBack={props.onClose} />;
}

const Bar = styled(TopBar)(({ theme }) => ({ '& h1': { paddingInlineStart: theme.spacing(1) } }));

/** A settings dialog whose switches save at once, so it has a back button, not a close button. */
export function SwitchesDialog(props: Props & { description?: MessageDescriptor }) {
  const { title, description, children, ...control } = props;
  const id = useId();
  return (
    <Dialog
      {...layout}
      {...control}
      aria-labelledby={`${id}-title`}
      aria-describedby={description && `${id}-description`}
    >
      <SafeAreaSpacer />
      <Bar>
        <BackButton onClick={control.onClose} />
        <Heading1 id={`${id}-title`} text={title} />
      </Bar>
      <DialogContent>
        {description && <BodyText light id={`${id}-description`} text={description} />}
        {children}
      </DialogContent>
    </Dialog>
  );
}
