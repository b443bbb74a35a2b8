import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { isLeavingForSignOut } from '@/core/session';
import { wizardMessages } from './wizardMessages';

/** Makes the browser ask for confirmation before it closes or reloads the page. */
export function useLeaveWarning(): void {
  const warning = useIntl().formatMessage(wizardMessages.exitQuestionnaire);
  useEffect(() => {
    const warn = (event: BeforeUnloadEvent) => {
      if (isLeavingForSignOut()) return;
      event.preventDefault();
      // Old browsers show this text. Newer ones show a text of their own.
      event.returnValue = warning;
    };
    window.addEventListener('beforeunload', warn);
    return () => window.removeEventListener('beforeunload', warn);
  }, [warning]);
}
