import { Alert, appCommonMessages, Button, Container } from '@/ui';
import { responseMessages } from './responseMessages';

/** Stands in place of a questionnaire that could not be prepared. */
export const InitFailure = ({ retry }: { retry: () => void }) => (
  <Container.Basic>
    <Alert severity="error" message={responseMessages.initFailed} />
    <Button.Primary text={appCommonMessages.tryAgain} onClick={retry} />
  </Container.Basic>
);
