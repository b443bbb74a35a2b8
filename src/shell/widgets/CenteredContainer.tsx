import Container, { type ContainerProps } from '@mui/material/Container';
import { styled } from '@mui/material/styles';

type Centering = {
  textcenter?: boolean;
  hcenter?: boolean;
  vcenter?: boolean;
  /** Outer margin in spacing units. */
  m?: number;
  /** Padding in spacing units. */
  p?: number;
};

const ownProps = ['textcenter', 'hcenter', 'vcenter', 'm', 'p'];

const Column = styled(Container, {
  shouldForwardProp: (name) => !ownProps.includes(name as string),
})<Centering>(({ theme, textcenter, hcenter, vcenter, m = 2, p }) => ({
  display: 'flex',
  flexGrow: 1,
  flexDirection: 'column',
  justifyContent: vcenter ? 'center' : undefined,
  width: 'auto',
  margin: theme.spacing(m),
  marginInline: hcenter ? 'auto' : theme.spacing(m),
  padding: p === undefined ? undefined : theme.spacing(p),
  textAlign: textcenter ? 'center' : undefined,
}));

/** A column that grows to fill its flex container. */
export const CenteredContainer = (props: ContainerProps & Centering) => (
  <Column maxWidth="md" {...props} />
);
