/*
 * Shows the results of one laboratory order in a dialog, one block per observation, or a short
 * notice when there are none. `TestDetails` works out the title and the list, `ResultDetails`
 * formats a single observation, and the small styled pieces lay out its name and value pairs. The
 * component is exported through `connectModalWithActions`, which gives it the `actions.show` that
 * `LabOrderTable` dispatches with the patient, order and observations of the clicked row.
 */
import { type Breakpoint, styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { type Observation, ObservationStatus, type Patient, type ProcedureRequest } from '@/fhir';
import { connectModalWithActions } from '@/shell/widgets';
import {
  BodyText,
  Dialog,
  DialogContent,
  DialogTitle,
  KitText,
  StatusChip,
  type TextOrMessage,
} from '@/ui';
import { testDateFormat } from '../../testDateFormat';
import { organizationModalsMessages as messages } from '../messages/organizationModalsMessages';

/**
 * The `& + &` rule matches only a block directly after another one, so the dashed line appears
 * between results: none for a single result, two for three. An element placed between the blocks
 * would break this.
 */
const Block = styled('div')(({ theme }) => ({
  ...theme.typography.body2,
  paddingBlock: theme.spacing(1),
  '& + &': { paddingTop: theme.spacing(2), borderTop: `1px dashed ${theme.palette.grey[400]}` },
}));

/**
 * Facts sit side by side and wrap when the row is full. The gap is given as row then column, so
 * with MUI's default 8px unit it is 12px by 32px.
 */
const Facts = styled('dl')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: theme.spacing(1.5, 4),
  marginBlock: theme.spacing(1.5),
  '& dd': { margin: 0, fontWeight: 'bold' },
}));

type FactProps = { name: TextOrMessage; value: TextOrMessage; fullWidth?: boolean };

/**
 * `fullWidth` makes the pair fill a whole line of the wrapping `Facts` container; otherwise the
 * width is left to the content. The `div` around `dt` and `dd` is a grouping that HTML permits
 * inside a `dl`.
 */
const Fact = ({ name, value, fullWidth }: FactProps) => (
  <div style={{ width: fullWidth ? '100%' : undefined }}>
    <dt>
      <KitText text={name} />
    </dt>
    <dd>
      <KitText text={value} />
    </dd>
  </div>
);

/**
 * Formats one observation. A result entered in error is marked with a chip but its values stay
 * visible below it. Empty result text and empty comments fall back to a notice through `||`, which
 * catches an empty string as well as undefined; `??` would leave the field blank for the former.
 */
function ResultDetails({ result, orderId }: { result: Observation; orderId?: string }) {
  const { formatDate, formatTime } = useIntl();
  // Missing or unparsable times give "--": undefined becomes an empty string, whose `Date.parse`
  // is NaN. The check must come before the formatting, which can't handle an invalid date. The
  // non-breaking space keeps date and time on one line.
  const moment = (time = '') =>
    Number.isNaN(Date.parse(time))
      ? '--'
      : `${formatDate(time, testDateFormat)}\u00a0${formatTime(time, { timeZoneName: 'short' })}`;
  return (
    <Block>
      {result.status === ObservationStatus.enteredInError && (
        <StatusChip status="error">
          <KitText text={messages.enteredInError} />
        </StatusChip>
      )}
      <Facts>
        <Fact fullWidth name={messages.orderId} value={orderId} />
        <Fact name={messages.testDetailsLastUpdatedAt} value={moment(result.lastUpdated)} />
        <Fact name={messages.testDetailsCollectedOn} value={moment(result.issued)} />
        <Fact name={messages.testDetailsReportedOn} value={moment(result.effectiveDateTime)} />
        <Fact
          fullWidth
          name={messages.testDetailsResults}
          value={result.valueString || messages.noResultsAdded}
        />
        <Fact
          fullWidth
          name={messages.testDetailsComments}
          value={result.comment || messages.noCommentsAdded}
        />
      </Facts>
    </Block>
  );
}

/**
 * The optional fields let the dialog be rendered before any order has been chosen, as happens when
 * `LabOrderTable` mounts it without props. The names `patient`, `procedureRequest` and `results`
 * must match the payload built in `ActionsCell`.
 */
type Props = {
  show: boolean;
  handleHide: () => void;
  patient?: Patient;
  procedureRequest?: ProcedureRequest;
  results?: readonly Observation[];
  maxWidth?: Breakpoint;
  fullScreen?: boolean;
};

/**
 * Undefined `results` counts as an empty list and leads to the "no test data" text.
 */
function TestDetails(props: Props) {
  const { show, handleHide, patient, procedureRequest, results = [], maxWidth = 'md' } = props;
  // Filtering drops missing name parts before joining, so a patient with only the given name "Ana"
  // yields "Ana" with no trailing space, and no patient at all yields an empty string.
  const patientName = [patient?.givenName, patient?.familyName].filter(Boolean).join(' ');
  // Blocks appear in the order of `results`, with no sorting here. The observation ids serve as
  // React keys, so they must be unique within one order. The order id comes from the request and
  // is therefore the same in each block.
  return (
    <Dialog
      open={show}
      onClose={handleHide}
      maxWidth={maxWidth}
      fullWidth
      fullScreen={props.fullScreen}
    >
      <DialogTitle onClose={handleHide}>
        <KitText text={{ ...messages.testDetailsTitle, values: { patientName } }} />
      </DialogTitle>
      <DialogContent>
        {results.length === 0 && <BodyText text={messages.noTestDataFound} />}
        {results.map((result) => (
          <ResultDetails
            key={result.id}
            result={result}
            orderId={procedureRequest?.requisitionOrderId}
          />
        ))}
      </DialogContent>
    </Dialog>
  );
}

/** Everything that the laboratory has reported for one order. */
export const TestDetailsModal = connectModalWithActions('TEST_DETAILS_MODAL', TestDetails);
