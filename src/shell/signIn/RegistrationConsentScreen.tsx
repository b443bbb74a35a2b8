/*
 * Frames the consent form as a page, with the header bar, the logo and a heading above it. The
 * form reads the rest of the query itself; this screen takes just `from`, and hands the header bar
 * `/` if that is missing or empty.
 */
import { parseQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { SectionTitle } from '@/ui';
import { PageHeaderBar } from '../appBar';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { LogoBanner } from './LogoBanner';
import { RegistrationConsentForm } from './RegistrationConsentForm';
import { registrationConsentMessages as messages } from './registrationConsentMessages';

export function RegistrationConsentScreen() {
  const { from } = parseQuery(useRouter().location.search);
  return (
    <Screen title={messages.title}>
      <PageHeaderBar message={messages.title} trelVo={from || '/'} />
      <CenteredContainer component="main" maxWidth="sm" hcenter>
        <LogoBanner />
        <SectionTitle title={messages.getStarted} />
        <RegistrationConsentForm />
      </CenteredContainer>
    </Screen>
  );
}

export default RegistrationConsentScreen;
