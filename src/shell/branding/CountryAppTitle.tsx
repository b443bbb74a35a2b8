/*
 * Shows the full name of the country's app as a centred heading with space above and below it.
 */
import { styled } from '@mui/material/styles';
import { Heading1 } from '@/ui';
import { brandingMessages } from './brandingMessages';

const Block = styled('div')(({ theme }) => ({ margin: theme.spacing(2, 0), textAlign: 'center' }));

export const CountryAppTitle = () => (
  <Block>
    <Heading1 text={brandingMessages.countryAppFullName} />
  </Block>
);
