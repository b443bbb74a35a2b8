import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { goBack, replace, useAppDispatch } from '@/core/store';
import { BodyText, Button } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { notFoundMessages } from './notFoundMessages';
import picture from './pictures/notFound.svg?no-inline';

const Page = styled('main')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '100vh',
});

const Title = styled('h1')({ margin: 0 });
const Picture = styled('img')({ display: 'block', maxWidth: '100%', maxHeight: '50vh' });
const Instruction = styled('div')(({ theme }) => ({
  margin: theme.spacing(0, 2),
  textAlign: 'center',
}));

/** For addresses that lead nowhere, and for records that are gone. */
export function NotFoundPage() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  // A link from a message opens a tab of its own, with nothing to go back to.
  const leave = () => dispatch(window.history.length > 1 ? goBack() : replace('/home'));

  return (
    <Page>
      <Title>
        <Picture src={picture} alt={formatMessage(notFoundMessages.notFoundAlt)} />
      </Title>
      <Instruction>
        <BodyText text={notFoundMessages.notFoundInstruction} />
      </Instruction>
      <Button.Primary text={commonMessages.back} onClick={leave} />
    </Page>
  );
}

export default NotFoundPage;
