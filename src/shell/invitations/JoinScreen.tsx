/*
 * Puts the shared title, a header bar and a centred column around the content of a joining screen.
 */
import type { ReactNode } from 'react';
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { PageHeaderBar } from '../appBar';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { invitationMessages } from './invitationMessages';

/** The frame of both screens for joining an organisation: the confirmation and the details. */
export function JoinScreen({ children }: { children: ReactNode }) {
  // `from` in the query string sets the target that the header bar gets. If it is absent or empty,
  // the target is the home screen.
  const { from } = parseQuery(useRouter().location.search);
  return (
    <Screen title={invitationMessages.pageTitle}>
      <PageHeaderBar message={invitationMessages.pageTitle} trelVo={from || '/home'} />
      <CenteredContainer component="main" maxWidth="sm" hcenter>
        {children}
      </CenteredContainer>
    </Screen>
  );
}
