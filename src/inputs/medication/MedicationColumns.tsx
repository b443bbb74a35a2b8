/*
 * Lays out a medication's three labelled fields and leaves the controls themselves to the caller.
 * Each prop is a render function that receives the id of its label, so that the caller can tie its
 * own control to the visible text. The messages for a missing name are exported from here too.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useId } from 'react';
import { useIntl } from 'react-intl';
import { MarkdownContent } from '@/ui';
import { formInputErrorMessages } from '../basics/formInputErrorMessages';
import { HelpIcon } from '../basics/HelpIcon';
import { medicationInputMessages as messages } from './medicationMessages';

const { required } = formInputErrorMessages;

/**
 * Both keys hold the same text, so the user reads the same message whichever of the two validators
 * fails.
 */
export const missingNameMessages = { required, requiredMedicationName: required };

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  columnGap: '1rem',
  '& > *': {
    flex: '1 1 160px',
    minWidth: 0,
    [theme.breakpoints.down('sm')]: { flexBasis: '100%' },
  },
}));

// All labels are as high as the one with the help button, so that the three fields line up.
const LabelRow = styled('div')({
  display: 'flex',
  alignItems: 'center',
  gap: '0.5rem',
  minHeight: 44,
});

type Props = Record<'medication' | 'dose' | 'frequency', (labelId: string) => ReactNode>;

/** The three labelled fields of a medication, side by side where there is room. */
export function MedicationColumns({ medication, dose, frequency }: Props) {
  const { formatMessage } = useIntl();
  // The prefix differs for each mounted instance, so label ids stay unique when a page shows
  // several medications.
  const id = useId();
  // The dose id sits on the text alone, not on the whole row as with the other two, so that the
  // help button does not become part of the field's accessible name.
  return (
    <Row>
      <div>
        <LabelRow id={`${id}-medication`}>{formatMessage(messages.medication)}</LabelRow>
        {medication(`${id}-medication`)}
      </div>
      <div>
        <LabelRow>
          <strong id={`${id}-dose`}>{formatMessage(messages.dose)}</strong>
          <HelpIcon>
            <MarkdownContent source={formatMessage(messages.doseHelpText)} />
          </HelpIcon>
        </LabelRow>
        {dose(`${id}-dose`)}
      </div>
      <div>
        <LabelRow id={`${id}-frequency`}>{formatMessage(messages.frequency)}</LabelRow>
        {frequency(`${id}-frequency`)}
      </div>
    </Row>
  );
}
