/*
 * Shows the app version and lets the user clear, view, export or import what the app has stored.
 * `DiagnosticsDialog` keeps track of the open sub-view and of whether `AdvancedSection` adds its
 * further actions. The clearing of stored data goes through `reset`, which stops the saving of
 * state, runs the given steps and then loads the root page. An import stops the saving in the same
 * way inside `writePersistedState`, so it too has to end with a reload.
 */
import Button from '@mui/material/Button';
import { styled } from '@mui/material/styles';
import { DateTime } from 'luxon';
import { type ChangeEvent, use, useRef, useState } from 'react';
import { readDataUrl } from '@/core/browser';
import { deviceInfo, nativeBridge } from '@/core/native';
import { cachePersistor } from '@/core/query';
import { clearUserData } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { type AppStore, useAppSelector, useAppStore } from '@/core/store';
import { selectNotificationSettings } from '@/state';
import { BodyText, Dialog, DialogContent } from '@/ui';
import { appLogger } from '@/vocabulary';
import { useSaveFile } from '../sharing';
import { ConfirmDialog } from '../widgets';
import { DeveloperToolsContext } from './developerToolsContext';
import {
  type PersistedState,
  parsePersistedState,
  readPersistedState,
  stopPersisting,
  writePersistedState,
} from './persistedState';
import { removeServiceWorkers } from './removeServiceWorkers';
import { StorageView } from './StorageView';

const stateFileType = 'application/json;charset=utf-8';

const Buttons = styled('div')(({ theme }) => ({ display: 'grid', gap: theme.spacing(1.5) }));

const Action = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <Button variant="outlined" onClick={onClick}>
    {text}
  </Button>
);

/**
 * A full page load instead of a route change, because after `stopPersisting` the app saves nothing
 * until the page is reloaded.
 */
const loadRoot = () => window.location.assign('/');

const clearLocalStorage = () => localStorage.clear();

/**
 * Passing a callback that logs keeps a failure from rejecting the promise, so the button that
 * chains `loadRoot` still reloads the app.
 */
const unregisterServiceWorkers = () =>
  removeServiceWorkers((error) =>
    appLogger.error(error, 'Service Worker un-registration failed: '),
  );

/** Runs the steps one after another, even if one of them fails, and reloads the app. */
async function reset(store: AppStore, ...steps: (() => unknown)[]): Promise<void> {
  // Has to come before the steps. Otherwise the store or the query cache could save its content
  // again after a step has cleared it.
  await stopPersisting(store);
  for (const step of steps) {
    try {
      // Awaited, so that the reload cannot cut off a deletion that is still running, and so that a
      // rejected promise reaches the same catch as a thrown error.
      await step();
    } catch (error) {
      appLogger.error(error, 'A step of the reset failed');
    }
  }
  loadRoot();
}

const clearAll = (store: AppStore) =>
  reset(
    store,
    clearLocalStorage,
    store.persistor.purge,
    unregisterServiceWorkers,
    // Comes last, because it restarts the other tabs, which then read what is stored.
    clearUserData,
  );

const alertFailure = (error: Error) => window.alert(error.message);

function AdvancedSection() {
  const store = useAppStore();
  const saveFile = useSaveFile();
  const developerTools = use(DeveloperToolsContext);
  // Points to the hidden file input, which the import button clicks on the user's behalf.
  const fileChooser = useRef<HTMLInputElement>(null);
  const [shownState, setShownState] = useState<PersistedState>();

  // Takes a snapshot at the time of the click. The open view does not follow later changes of the
  // storage.
  const showState = () =>
    readPersistedState(store).then(setShownState, (error) =>
      appLogger.error(error, 'Failed to show App Storage'),
    );

  async function exportState(): Promise<void> {
    // `readPersistedState` has already left out the `localStorage` keys that belong to a session,
    // so they do not get into the file.
    const text = JSON.stringify(await readPersistedState(store));
    const blob = new Blob([text], { type: stateFileType });
    await saveFile(await readDataUrl(blob), blob, 'state.json', stateFileType);
  }

  async function importState({ target }: ChangeEvent<HTMLInputElement>): Promise<void> {
    // Picks the file before the input's value is cleared, which also empties `target.files`.
    const text = await target.files?.[0]?.text();
    // Reset, so that the same file can be chosen again.
    target.value = '';
    // Catches just a missing file. A file without content passes this check and fails in
    // `JSON.parse` instead.
    if (text === undefined) throw new Error('No file was chosen');
    // Parsed before the app stops saving, so a refused file changes nothing: the user sees an
    // alert, and the app goes on without a reload.
    const state = parsePersistedState(text);
    // Reload after a failed write too, because the app has stopped saving its state.
    await writePersistedState(store, state).catch(alertFailure);
    window.location.reload();
  }

  return (
    <>
      <Action text="Clear LocalStorage" onClick={() => reset(store, clearLocalStorage)} />
      <Action text="Clear Apollo Cache" onClick={() => reset(store, cachePersistor.purge)} />
      <Action text="Clear Redux Persist" onClick={() => reset(store, store.persistor.purge)} />
      <Action
        text="Remove Service Workers"
        onClick={() => unregisterServiceWorkers().then(loadRoot)}
      />
      <Action text="Show Persisted State" onClick={showState} />
      <Action text="Export Persisted State" onClick={() => exportState().catch(alertFailure)} />
      <Action text="Import Persisted State" onClick={() => fileChooser.current?.click()} />
      <input
        ref={fileChooser}
        type="file"
        accept="application/json"
        hidden
        onChange={(event) => importState(event).catch(alertFailure)}
      />
      {runtimeConfig.settings.ENVIRONMENT !== 'production' && developerTools}
      {shownState && <StorageView state={shownState} onClose={() => setShownState(undefined)} />}
    </>
  );
}

function ReminderView({ onClose }: { onClose: () => void }) {
  const { symptomTracker, firstReminderTimestamp } = useAppSelector(selectNotificationSettings);
  // Luxon by default returns an invalid DateTime for text that it cannot parse instead of
  // throwing, so a missing or malformed timestamp is shown as "None".
  const first = DateTime.fromISO(firstReminderTimestamp ?? '');
  return (
    <Dialog open onClose={onClose} aria-label="Reminder Information" maxWidth="lg" fullWidth>
      <DialogContent>
        <BodyText bold text="Reminder Information" />
        <BodyText text={`Symptom Tracker Reminder: ${symptomTracker ? 'On' : 'Off'}`} />
        {symptomTracker && (
          <>
            <BodyText text="First reminder scheduled:" />
            <pre>{first.isValid ? first.toFormat('yyyy-MM-dd H:mm:ss') : 'None'}</pre>
          </>
        )}
      </DialogContent>
    </Dialog>
  );
}

/**
 * `DiagnosticsPanel` loads this module with a dynamic import and renders the dialog only while the
 * panel is open.
 */
export function DiagnosticsDialog({ onClose }: { onClose: () => void }) {
  const store = useAppStore();
  const [isAdvanced, setIsAdvanced] = useState(false);
  // One value for both sub-views, so the confirmation and the reminder cannot be open together.
  const [view, setView] = useState<'confirmation' | 'reminder'>();
  const closeView = () => setView(undefined);
  // `appVersion` is shown only in the native app. In a browser the version comes from the runtime
  // settings.
  const { appVersion, platform } = deviceInfo.info;

  return (
    <Dialog open onClose={onClose} aria-label="Diagnostics" lang="en" maxWidth="sm" fullWidth>
      <DialogContent centered>
        App version:
        <pre>{nativeBridge.isNative ? appVersion : runtimeConfig.settings.APP_VERSION}</pre>
        <Buttons>
          <Action text="Clear ALL Cache" onClick={() => setView('confirmation')} />
          {isAdvanced && <AdvancedSection />}
          <Action
            text={`${isAdvanced ? 'Hide' : 'Show'} Advanced Settings`}
            onClick={() => setIsAdvanced(!isAdvanced)}
          />
          {!isAdvanced && platform === 'android' && (
            <Action text="Reminder Information" onClick={() => setView('reminder')} />
          )}
        </Buttons>
      </DialogContent>
      <ConfirmDialog
        show={view === 'confirmation'}
        title="Are you sure?"
        text="This is an irreversible action that will reset this app to its initial state."
        onCancelClick={closeView}
        onConfirmClick={() => clearAll(store)}
      />
      {view === 'reminder' && <ReminderView onClose={closeView} />}
    </Dialog>
  );
}

export default DiagnosticsDialog;
