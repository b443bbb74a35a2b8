/*
 * Runs the dialog as a small state machine: `step` holds the mode together with the record or
 * create function that this mode needs, and `renderStep` turns it into the list, a form or a
 * confirmation. Ticks stay local until Confirm on the list hands them to `onSubmit`, whereas
 * additions, edits and deletions are sent to the backend from their own steps. Those requests go
 * through `send`, which locks the dialog, and `save` or `remove` then updates the answers that
 * refer to the record. Success leads back to the list, and failure stays in the step so that the
 * user can try again.
 */
import { styled } from '@mui/material/styles';
import { use, useId, useState } from 'react';
import { useIntl } from 'react-intl';
import type { RawResource } from '@/fhir';
import {
  Alert,
  appCommonMessages,
  Dialog,
  DialogContent,
  DialogTitle,
  FormButtonBar,
  glyphs,
  MessageOrText,
} from '@/ui';
import { appLogger } from '@/vocabulary';
import { FocusedOnMount } from '../basics/FocusedOnMount';
import { IconLabelButton } from '../basics/IconLabelButton';
import { ChangeConfirmation } from './ChangeConfirmation';
import { ResourceSelection } from './ResourceSelection';
import type { ResourceAnswer, ResourceKind } from './resourceKind';
import { ResponseContext } from './responseContext';
import { selectionModalMessages } from './selectionModalMessages';
import { useReferenceSites } from './useReferenceSites';
import type { ResourceList, Stored } from './useResourceList';

export type SelectionModalMode = 'select' | 'add' | 'edit' | 'editConfirm' | 'deleteConfirm';

/**
 * Ties each mode to its data, so that checking `mode` also tells the compiler whether `current` or
 * `create` is there. The `undefined` members let `renderStep` destructure all three names from any
 * variant.
 */
type Step<Resource extends RawResource> =
  | { mode: 'select'; current?: undefined; create?: undefined }
  | { mode: 'add'; current?: undefined; create: ReturnType<ResourceList<Resource>['startCreate']> }
  | {
      mode: Exclude<SelectionModalMode, 'select' | 'add'>;
      current: Stored<Resource>;
      create?: undefined;
    };

type Props<Resource extends RawResource, Value> = {
  open: boolean;
  kind: ResourceKind<Resource, Value>;
  list: ResourceList<Resource>;
  /**
   * Read when the dialog opens. Later changes to the answers do not alter the ticks while it stays
   * open.
   */
  answers: readonly ResourceAnswer[];
  questionText?: string;
  /** Called with the references of the ticked resources. */
  onSubmit: (ticked: readonly unknown[]) => void;
  onClose: () => void;
};

/**
 * A disabled fieldset disables the native controls inside it, so one attribute locks the whole
 * step. The styles remove the browser's frame and its minimum width, which could make the content
 * overflow.
 */
const Controls = styled('fieldset')({ minWidth: 0, margin: 0, padding: 0, border: 0 });

const DeleteButton = styled(IconLabelButton)({ display: 'flex', marginInlineStart: 'auto' });

/**
 * A dialog in which the user ticks, adds, edits and deletes resources. An edit or deletion also
 * updates the answers on other pages that refer to the resource.
 */
export function ResourceSelectionModal<Resource extends RawResource, Value>(
  props: Props<Resource, Value>,
) {
  const { open, kind, list, onClose } = props;
  const { formatMessage } = useIntl();
  const { subject } = use(ResponseContext);
  const findSites = useReferenceSites();
  const titleId = useId();
  const [step, setStep] = useState<Step<Resource>>({ mode: 'select' });
  // The value of a form that was closed with the dialog. It belongs to one step.
  const [draft, setDraft] = useState<{ step: Step<Resource>; value: Value }>();
  // Undefined while no request is running and none has failed in this step.
  const [change, setChange] = useState<'pending' | 'failed'>();
  const [ticked, setTicked] = useState<readonly unknown[]>([]);
  const [wasOpen, setWasOpen] = useState(false);
  // Setting state during rendering, not in an effect, means the ticks are taken from the answers
  // before the opened dialog is shown. The comparison with `wasOpen` stops this from looping.
  // `step` and `draft` are not reset, so a reopened dialog goes on where it was closed.
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open) setTicked(props.answers.map(({ reference }) => reference));
  }

  const texts = { ...selectionModalMessages, ...kind.messagesOverride };
  const isPending = change === 'pending';
  const referenceOf = (resource: Resource) => kind.fhirToAnswer(resource).reference;
  // Uses the updater form of the setter because `save` calls this after a request, when the
  // `ticked` of that render may be out of date. Unticking removes every occurrence of the
  // reference.
  const tick = (resource: Resource, isTicked: boolean) => {
    const reference = referenceOf(resource);
    setTicked((all) =>
      isTicked ? [...all, reference] : all.filter((other) => other !== reference),
    );
  };
  // Clears the request state as well, so an error message does not follow the user into another
  // step.
  const goTo = (next: Step<Resource>) => {
    setChange(undefined);
    setStep(next);
  };

  // The create function is obtained once and kept in the step, so a second attempt after a failure
  // calls the same function.
  const add = () => goTo({ mode: 'add', create: list.startCreate() });

  // Any exception ends in the "failed" state, including one thrown before a request is made. The
  // log entry names the step but neither the error nor the record.
  const send = async (request: () => Promise<void>) => {
    setChange('pending');
    try {
      await request();
      goTo({ mode: 'select' });
    } catch {
      appLogger.warn(`Failed to change a record in the step "${step.mode}"`);
      setChange('failed');
    }
  };
  // Waits for the stored record, because the reference needs its id, which a new record gets only
  // by being saved. If saving fails, neither the answers nor the ticks change.
  const save = async (saved: Promise<Stored<Resource>>) => {
    const stored = await saved;
    findSites(referenceOf(stored)).mergeIntoEntries({ value: kind.fhirToAnswer(stored) });
    tick(stored, true);
  };
  // The answers are marked as destroyed only after the deletion has succeeded, so a failed one
  // leaves them intact.
  const remove = async (resource: Stored<Resource>) => {
    await list.handleResourceDelete(resource.id);
    findSites(referenceOf(resource)).mergeIntoEntries({ _destroy: true });
  };

  const renderStep = () => {
    const { mode, current, create } = step;
    const form = {
      submitting: isPending,
      // The new step object no longer matches the one in `draft`, so Cancel also discards what was
      // entered.
      onCancelClick: () => goTo({ mode: 'select' }),
      draft: draft?.step === step ? draft.value : undefined,
      // Stores the value with the step it was entered in. Steps are compared by identity, so a
      // draft from one "add" step does not show up in a later one.
      onClose: (value: Value) => setDraft({ step, value }),
    };
    switch (mode) {
      case 'select':
        return (
          <>
            <ResourceSelection
              list={list}
              texts={texts}
              questionText={props.questionText}
              labelOf={kind.checkButtonContentExtractor}
              isTicked={(resource) => ticked.includes(referenceOf(resource))}
              onTick={tick}
              onEdit={(resource) => goTo({ mode: 'edit', current: resource })}
              onAdd={kind.needsSubject && !subject ? undefined : add}
            />
            <FormButtonBar
              type="button"
              showCancel
              cancelText={texts.cancelButton}
              onCancel={onClose}
              hideConfirm={list.status !== 'ready'}
              confirmText={texts.confirmButton}
              onSubmit={() => {
                props.onSubmit(ticked);
                onClose();
              }}
            />
          </>
        );
      case 'add':
        return (
          <kind.ResourceForm
            {...form}
            onSubmit={(value) =>
              send(async () => {
                // A null result means that the value gives no resource. Throwing turns this into
                // the same error message as a failed request.
                const resource = kind.toFhir(value, subject);
                if (!resource) throw new Error('There is nothing to save');
                await save(create(resource));
              })
            }
          />
        );
      case 'edit':
        return (
          <>
            <DeleteButton
              style="link"
              icon={glyphs.trash}
              label={formatMessage(appCommonMessages.delete)}
              onClick={() => goTo({ mode: 'deleteConfirm', current })}
            />
            <kind.ResourceForm
              {...form}
              resource={current}
              onSubmit={(value) =>
                goTo({
                  mode: 'editConfirm',
                  current: { ...kind.applyChanges(current, value), id: current.id },
                })
              }
            />
          </>
        );
      // In "editConfirm", `current` already contains the form's changes, though nothing has been
      // sent yet. Going back to "edit" therefore shows the changed values, even after a failed
      // save.
      case 'editConfirm':
      case 'deleteConfirm':
        return (
          <ChangeConfirmation
            isDeletion={mode === 'deleteConfirm'}
            pages={findSites(referenceOf(current)).pages}
            submitting={isPending}
            onCancel={() => goTo({ mode: 'edit', current })}
            onConfirm={() =>
              send(() =>
                mode === 'deleteConfirm'
                  ? remove(current)
                  : save(list.handleResourceSubmit(current)),
              )
            }
          />
        );
    }
  };

  // The dialog cannot be closed during a request. Otherwise the user could leave the page, and the
  // answers would not be updated.
  const close = () => !isPending && onClose();
  // The content is keyed by mode, so a change of mode mounts it anew and moves the focus, while
  // other renders keep the form and its entries.
  return (
    <Dialog
      open={open}
      onClose={close}
      aria-labelledby={titleId}
      fullWidth
      responsiveFullScreen="xs"
      dontCenterInFullScreen
    >
      <DialogTitle ariaTitleId={titleId} onClose={close}>
        <MessageOrText>{texts.dialogTitle}</MessageOrText>
      </DialogTitle>
      <DialogContent>
        <FocusedOnMount key={step.mode}>
          <Controls disabled={isPending} aria-busy={isPending}>
            {renderStep()}
          </Controls>
        </FocusedOnMount>
        {change === 'failed' && (
          <FocusedOnMount>
            <Alert severity="error" message={texts.changeFailed} />
          </FocusedOnMount>
        )}
      </DialogContent>
    </Dialog>
  );
}
