import { styled } from '@mui/material/styles';
import { Button, type Message } from '@/ui';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  marginTop: theme.spacing(3),
  '& a': { textAlign: 'center' },
}));

/** A centred button for the end of a screen. */
export const CentredAction = ({ text, to }: { text: Message; to: string }) => (
  <Row>
    <Button.Primary centered text={text} to={to} />
  </Row>
);
