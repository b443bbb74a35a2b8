import Grid, { type GridProps } from '@mui/material/Grid';
import type { ReactNode } from 'react';
import { CenteringBox } from '@/ui';

const narrowColumn: Pick<GridProps, 'size' | 'offset'> = {
  size: { xs: 12, sm: 10, md: 8 },
  offset: { sm: 1, md: 2 },
};

type Props = {
  hCenter?: boolean;
  vCenter?: boolean;
  textCenter?: boolean;
  className?: string;
  /** Width and offset of the content in a grid of twelve columns. */
  sizeProps?: Pick<GridProps, 'size' | 'offset'>;
  children?: ReactNode;
};

export function CenteredPageLayout(props: Props) {
  const { hCenter = true, vCenter = true, sizeProps = narrowColumn, children, ...box } = props;
  return (
    <CenteringBox {...box} hCenter={hCenter} vCenter={vCenter}>
      <Grid container sx={{ width: '100%' }}>
        <Grid {...sizeProps}>{children}</Grid>
      </Grid>
    </CenteringBox>
  );
}
