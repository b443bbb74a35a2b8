import MuiDialogContent, { type DialogContentProps } from '@mui/material/DialogContent';
import { styled } from '@mui/material/styles';
import { type Ref, use } from 'react';
import { LoadingStatus } from '../status/LoadingStatus';
import { LoadingStatusProvider } from '../status/LoadingStatusProvider';
import { LocalManagedSection } from '../status/LocalManagedSection';
import type { Status } from '../status/loadingRegistry';
import { coverClass } from '../status/OverlayPanel';
import { transientProps } from '../theme/transientProps';
import { CentresContentContext } from './centresContent';

const column = { display: 'flex', flexDirection: 'column' } as const;

// Overlay and content share one grid cell, so the taller of them sets the height of the dialog.
const Frame = styled('div')({
  display: 'grid',
  flex: '1 0 auto',
  gridTemplateColumns: 'minmax(0, 1fr)',
  '& > *': { gridArea: '1 / 1' },
  [`& .${coverClass}`]: { position: 'relative' },
});

const layouts = {
  flow: {},
  centred: { ...column, alignItems: 'center', justifyContent: 'center' },
  fromStart: { ...column, alignItems: 'flex-start', justifyContent: 'flex-start' },
  fromTop: { ...column, alignItems: 'center', justifyContent: 'flex-start' },
};

type Layout = keyof typeof layouts;

const Area = styled(
  MuiDialogContent,
  transientProps,
)<{ $layout: Layout; $centresText?: boolean }>(({ $layout, $centresText }) => ({
  ...layouts[$layout],
  margin: '1em 0',
  // The dialog scrolls as a whole.
  overflowY: 'visible',
  textAlign: $centresText ? 'center' : undefined,
  // The focused control stays clear of the sticky title, which may take two lines.
  '& :focus': { scrollMarginTop: '6rem' },
}));

type Props = DialogContentProps &
  Partial<Status> & {
    /** Name under which `loading` and `error` are reported. */
    name?: string;
    /** Centres the text. */
    centered?: boolean;
    /** Centres the whole content horizontally and vertically. */
    vCentered?: boolean;
    ref?: Ref<HTMLDivElement>;
  };

function StatusArea({ layout, ...props }: Omit<Props, 'vCentered'> & { layout: Layout }) {
  const { loading, error, name, centered, ...area } = props;
  return (
    <Frame>
      <LoadingStatusProvider Loader={LocalManagedSection}>
        <LoadingStatus name={name} loading={loading} error={error} />
        <Area {...area} $layout={layout} $centresText={centered} />
      </LoadingStatusProvider>
    </Frame>
  );
}

/** Covers itself with an overlay while any component inside reports loading or an error. */
export function DialogContent({ vCentered, ...area }: Props) {
  const isCentred = use(CentresContentContext) || vCentered;
  return <StatusArea {...area} layout={isCentred ? 'centred' : 'flow'} />;
}

/** Like `DialogContent`, but starts at the top even when the dialog fills the window. */
export const DialogContentStart = ({
  hCentered,
  vCentered: _ignored,
  ...area
}: Props & { hCentered?: boolean }) => (
  <StatusArea {...area} layout={hCentered ? 'fromTop' : 'fromStart'} />
);

export const DialogContentNoPadding = styled(DialogContent)({ '&&': { padding: 0 } });
