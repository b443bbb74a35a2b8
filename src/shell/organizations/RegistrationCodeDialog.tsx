/*
 * Shows the dialog in which a user joins an organisation by code or leaves one.
 * `useRegistrationFlow` owns the state, and `state.step` selects both the title in the header bar
 * and the body below it. The step components hold no reference to the flow: `CurrentStep` hands
 * them its functions as callbacks, together with the data that the state carries for that step. A
 * failed request appears above the current step, which stays rendered.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import {
  appCommonMessages,
  Dialog,
  DialogContent,
  glyphs,
  HeaderBar,
  Heading1,
  IconButton,
  type Message,
  SafeAreaSpacer,
} from '@/ui';
import { settingsMessages } from '../settingsMessages';
import { LoadFailure } from '../widgets';
import { CompleteDetailsForm } from './CompleteDetailsForm';
import { organizationScreenMessages } from './organizationScreenMessages';
import { RequestFailure } from './RequestFailure';
import {
  CodeConfirmationStep,
  EnterCodeStep,
  LeaveOrganizationStep,
  OutcomeStep,
} from './registrationSteps';
import { stepHeadingId } from './StepHeading';
import {
  RegistrationCodeStep,
  type RegistrationStart,
  type RegistrationState,
  useRegistrationFlow,
} from './useRegistrationFlow';

/**
 * `minWidth: 0` allows a flex item to become narrower than its text. Without it, a long
 * organisation name would widen the bar instead of ending in an ellipsis.
 */
const Title = styled('div')(({ theme }) => ({
  minWidth: 0,
  paddingInlineEnd: theme.spacing(1),
  '& h1': {
    fontSize: '1.25rem',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  },
}));

/**
 * `onLeftOrganization` may be omitted where the dialog is opened only for joining.
 */
type StepCallbacks = { onClose: () => void; onLeftOrganization?: () => void };

type FlowProps = RegistrationStart & StepCallbacks;

/**
 * Steps without a title here still get the header bar with its close button, except for the two
 * outcome steps, which have no bar.
 */
function titleOf(state: RegistrationState): Message | undefined {
  switch (state.step) {
    case RegistrationCodeStep.enterCode:
      return settingsMessages.enterRegistrationCodeTitle;
    case RegistrationCodeStep.codeConfirmation:
      return {
        ...settingsMessages.registrationCodeConfirmationModalTitle,
        values: { orgName: state.verified.organization.display },
      };
    case RegistrationCodeStep.enterDetails:
      return settingsMessages.completeDetailsModalTitle;
    default:
      return undefined;
  }
}

type StepProps = StepCallbacks & { flow: ReturnType<typeof useRegistrationFlow> };

/**
 * Each case narrows the type of `state`, so fields such as `verified` or `registration` can be
 * read only in the steps that carry them.
 */
function CurrentStep({ flow, onClose, onLeftOrganization }: StepProps) {
  const { state } = flow;
  switch (state.step) {
    case RegistrationCodeStep.enterCode:
      return (
        <EnterCodeStep
          initialCode={state.initialCode}
          isInvalid={state.isInvalid ?? false}
          onConfirm={flow.verify}
        />
      );
    // For an organisation that the user is new to: confirming leads on to the form for the
    // personal details.
    case RegistrationCodeStep.codeConfirmation:
      return (
        <CodeConfirmationStep
          verified={state.verified}
          isJoined={false}
          onCancel={flow.startOver}
          onConfirm={() => flow.askForDetails(state.verified)}
        />
      );
    // For an organisation that the user has already joined: confirming adds the categories of the
    // code to the existing registration, without asking for details.
    case RegistrationCodeStep.editCodeConfirmation:
      return (
        <CodeConfirmationStep
          verified={state.verified}
          isJoined
          onCancel={flow.startOver}
          onConfirm={() => flow.addCategories(state.verified, state.registration)}
        />
      );
    // If the categories could not be loaded, the form stays usable below the failure, and the
    // retry asks for the details again with the same verified code. `registerWith` runs during
    // rendering and returns the function that the form calls later, so it must not send anything
    // itself.
    case RegistrationCodeStep.enterDetails:
      return (
        <>
          {state.haveCategoriesFailed && (
            <LoadFailure
              message={organizationScreenMessages.categoriesFailed}
              retry={() => flow.askForDetails(state.verified)}
            />
          )}
          <CompleteDetailsForm
            orgName={state.verified.organization.display}
            allCategories={state.categories}
            defaultCategories={state.verified.defaultCategories}
            loading={flow.isBusy}
            next={flow.registerWith(state.verified)}
          />
        </>
      );
    case RegistrationCodeStep.resultScreen:
      return <OutcomeStep orgName={state.verified.organization.display} onAddAnother={onClose} />;
    // Without a stored registration there is nothing to send, so confirming goes straight to
    // `onLeftOrganization`, just as if leaving had succeeded.
    case RegistrationCodeStep.leaveOrganization: {
      const { registration } = state;
      return (
        <LeaveOrganizationStep
          orgName={registration?.organization.display}
          onCancel={onClose}
          onConfirm={() => (registration ? flow.leave(registration) : onLeftOrganization?.())}
        />
      );
    }
    // The button of this outcome uses `onLeftOrganization` rather than `onClose`, so the caller
    // can move away from the page of the organisation just left.
    case RegistrationCodeStep.leftOrganizationResultScreen:
      return (
        <OutcomeStep
          hasLeft
          orgName={state.registration?.organization.display}
          onAddAnother={onLeftOrganization}
        />
      );
  }
}

/**
 * The flow receives only the starting values. The callbacks go past it to the steps and the close
 * button.
 */
function RegistrationFlow({ initialCode, leaveOrganization, ...callbacks }: FlowProps) {
  const { formatMessage } = useIntl();
  const flow = useRegistrationFlow({ initialCode, leaveOrganization });
  const title = titleOf(flow.state);
  const isOutcome =
    flow.state.step === RegistrationCodeStep.resultScreen ||
    flow.state.step === RegistrationCodeStep.leftOrganizationResultScreen;

  return (
    <>
      <SafeAreaSpacer />
      {!isOutcome && (
        <HeaderBar>
          <IconButton.Primary
            aria-label={formatMessage(appCommonMessages.closeDialog)}
            onClick={callbacks.onClose}
          >
            <IconButton.PrimaryIcon icon={glyphs.times} />
          </IconButton.Primary>
          {title && (
            <Title>
              <Heading1 text={title} />
            </Title>
          )}
        </HeaderBar>
      )}
      <DialogContent loading={flow.isBusy}>
        {flow.failure !== undefined && <RequestFailure error={flow.failure} />}
        <CurrentStep flow={flow} {...callbacks} />
      </DialogContent>
    </>
  );
}

/** Lets the user join an organisation by its code, or leave one. Reopening it starts over. */
export function RegistrationCodeDialog({ open, ...flow }: FlowProps & { open: boolean }) {
  // The dialog takes its accessible name from the heading that `StepHeading` renders, not from the
  // title in the bar, which some steps lack. The state of the flow lives in `RegistrationFlow`,
  // below `Dialog`, and so ends when that child unmounts.
  return (
    <Dialog
      open={open}
      onClose={flow.onClose}
      aria-labelledby={stepHeadingId}
      responsiveFullScreen="xs"
      dontCenterInFullScreen
      fullWidth
    >
      <RegistrationFlow {...flow} />
    </Dialog>
  );
}

/**
 * `OrganizationScreen` imports this module on demand, while `index.ts` passes on the named export.
 */
export default RegistrationCodeDialog;
