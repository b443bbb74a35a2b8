import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { goBack, replace, useAppDispatch } from '@/core/store';
import { BodyText, Button } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { notFoundMessages } from './notFoundMessages';
import picture from './pictures/notFound.svg?no-inline';

const Notice = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '70vh',
});

const Main = styled('main')({ display: 'grid', minHeight: '100vh' });

const Title = styled('h1')({ margin: 0 });
const Picture = styled('img')({ display: 'block', maxWidth: '100%', maxHeight: '50vh' });
const Instruction = styled('div')(({ theme }) => ({
  margin: theme.spacing(0, 2),
  textAlign: 'center',
}));

/** Says that a record was not found, inside a screen that has its own header and `main`. */
export function NotFoundNotice() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  // A link in an e-mail opens a new tab, whose history has no previous entry.
  const leave = () => dispatch(window.history.length > 1 ? goBack() : replace('/home'));

  return (
    <Notice>
      <Title>
        <Picture src={picture} alt={formatMessage(notFoundMessages.notFoundAlt)} />
      </Title>
      <Instruction>
        <BodyText text={notFoundMessages.notFoundInstruction} />
      </Instruction>
      <Button.Primary text={commonMessages.back} onClick={leave} />
    </Notice>
  );
}

/** The screen for URLs that match no route. */
export function NotFoundPage() {
  return (
    <Main>
      <NotFoundNotice />
    </Main>
  );
}

export default NotFoundPage;
