/*
 * Renders a link to the test results, or nothing if no profile of the user qualifies.
 * `findLaboratoryProfile` searches the stored user profile, and the match supplies both the
 * organisation and the patient id in the link's query. With several qualifying profiles, the first
 * in the list decides.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import { defineMessages, useIntl } from 'react-intl';
import { selectUserProfile, type UserProfile } from '@/core/appState';
import { stringifyQuery } from '@/core/query';
import { useAppSelector } from '@/core/store';
import { type RawPatient, Reference } from '@/fhir';
import { BodyText, glyphs, InheritColourIcon, TextLink } from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import picture from './pictures/testResults.svg?no-inline';

const messages = defineMessages({
  picture: { id: 'omv.containers.yourstatus.testResultsIcon', defaultMessage: 'Test Results Icon' },
});

const Column = styled(Container)(({ theme }) => ({
  marginBottom: theme.spacing(3),
  [theme.breakpoints.down('sm')]: { paddingInline: 0 },
}));

/**
 * On narrow screens the side borders and rounded corners go, together with the side padding of
 * `Column`, so the row runs from edge to edge.
 */
const Row = styled(TextLink)(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'auto 1fr auto',
  alignItems: 'center',
  gap: theme.spacing(2),
  padding: theme.spacing(2),
  border: `1px solid ${theme.palette.grey[300]}`,
  borderRadius: 5,
  '& p': { marginBlock: theme.spacing(0.25) },
  [theme.breakpoints.down('sm')]: { borderInline: 0, borderRadius: 0 },
}));

/**
 * Preferences are looked up by the full reference string of the managing organisation. A patient
 * without such a reference, or an organisation without preferences, gives a falsy result and is
 * skipped. Missing `profiles` count as an empty list.
 */
function findLaboratoryProfile({ profiles = [], organizationPreferences }: UserProfile) {
  return (profiles as readonly RawPatient[]).find(({ managingOrganization }) => {
    const reference = managingOrganization?.reference;
    return reference && organizationPreferences?.[reference]?.features?.carnWellTesting;
  });
}

/** The link to the test results. Only members of an organisation with laboratory testing see it. */
export function TestResultsLink() {
  const { formatMessage } = useIntl();
  const patient = findLaboratoryProfile(useAppSelector(selectUserProfile()));
  if (!patient) return null;

  const organizationId = Reference.getReferenceId(patient.managingOrganization);
  const query = stringifyQuery({ organizationId, patientId: patient.id });
  return (
    <Column maxWidth="md">
      <Row to={`/yourstatus/testresults?${query}`}>
        <img src={picture} alt={formatMessage(messages.picture)} width={45} height={45} />
        <div>
          <BodyText bold text={selfCheckMessages.testResultsHeader} />
          <BodyText light text={selfCheckMessages.testResultsMessage} />
        </div>
        <InheritColourIcon icon={glyphs.chevronRight} />
      </Row>
    </Column>
  );
}
