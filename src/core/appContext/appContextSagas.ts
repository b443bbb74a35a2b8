/*
 * Connects the app context with the URL and the back end. A task id found in the URL becomes
 * `setTask`, which fetches the task's organisation and ends in `setOrganization`. Separately, a
 * request for more permissions is posted for the current organisation and its failure is shown in
 * a snackbar. The task id in the store links the steps: it prevents repeated fetches and reveals
 * outdated responses.
 */
import { jwtDecode } from 'jwt-decode';
import { enqueueSnackbar } from 'notistack';
import { defineMessage } from 'react-intl';
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import type { RawReference } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { selectRouteQuery } from '../appState';
import { ACCESS_ENDPOINT, taskHospitalPath } from '../endpoints';
import { intlSingleton } from '../language';
import { getRequest, postRequest, type RequestResult } from '../requests';
import { requestProfile } from '../session';
import { takeEveryOf } from '../store';
import {
  ELEVATE_PERMISSIONS,
  type elevatePermissions,
  permissionsElevated,
  SET_TASK,
  setOrganization,
  setTask,
} from './appContextActions';
import { selectContextOrganization, selectContextTaskId } from './appContextSelectors';

const elevationFailed = defineMessage({
  id: 'app.containers.AppContext.elevationFailed',
  defaultMessage: 'Failed to elevate permissions',
});

function showElevationFailure(detail?: string): void {
  const title = intlSingleton.formatMessage(elevationFailed);
  enqueueSnackbar(detail ? `${title}. ${detail}` : title, { variant: 'error' });
}

function* elevate({
  reason,
  role = 'staff',
}: ReturnType<typeof elevatePermissions>): SagaIterator<void> {
  const organization: RawReference | undefined = yield select(selectContextOrganization());
  const scope = organization?.reference;
  // The server needs a scope, so without an organisation the failure is shown and no request is
  // made.
  if (!scope) return showElevationFailure();

  const { data, error }: RequestResult = yield call(postRequest, ACCESS_ENDPOINT, {
    role,
    scope,
    reason,
  });
  // A result with neither error nor data dispatches nothing.
  if (error) showElevationFailure(error.message);
  else if (data !== undefined) yield put(permissionsElevated());
}

export function* elevatePermissionsSaga(): SagaIterator<void> {
  yield* takeEveryOf(ELEVATE_PERMISSIONS, elevate);
}

/**
 * Returns undefined both for a token that cannot be decoded and for one without a task id.
 * Catching the error here keeps a malformed URL from ending the saga.
 */
function taskIdInToken(token: string): string | undefined {
  try {
    return jwtDecode<{ command?: { data?: { taskId?: string } } }>(token).command?.data?.taskId;
  } catch (error) {
    appLogger.warn(error, 'Failed to decode token');
    return undefined;
  }
}

function* readTaskFromUrl(): SagaIterator<void> {
  const { taskId, token }: Record<string, string | null> = yield select(selectRouteQuery());
  // A plain `taskId` parameter takes precedence over the token, which is decoded only if `taskId`
  // is missing or empty.
  const wanted = taskId || (token && taskIdInToken(token));
  if (typeof wanted !== 'string' || !wanted) return;
  // Navigation within the same task changes nothing, so its organisation is not fetched again and
  // a choice the user has made since then stays.
  if (wanted !== (yield select(selectContextTaskId()))) yield put(setTask(wanted));
}

/**
 * Listening starts before the current URL is read, so no navigation is missed in between.
 */
export function* syncTaskContextFromUrl(): SagaIterator<void> {
  yield* takeEveryOf('router/locationChanged', readTaskFromUrl);
  // No `router/locationChanged` is dispatched for the URL with which the app starts.
  yield* readTaskFromUrl();
}

function* fetchTaskOrganization({ taskId }: ReturnType<typeof setTask>): SagaIterator<void> {
  if (!taskId) return;
  const task: RequestResult<{ hospitalReference?: RawReference }> = yield call(
    getRequest,
    taskHospitalPath(taskId),
  );
  // Requested even if the task request failed, because errors are checked only afterwards. If both
  // fail, only the task's error is logged.
  const profile = yield* requestProfile();
  if (task.error)
    return appLogger.error(task.error, 'Failed to set app context organization from url');
  if (profile.error) return appLogger.error(profile.error, 'Failed to fetch profile');

  const organization = task.data?.hospitalReference;
  // Read again after the requests, since the URL may have named another task meanwhile. If `old`
  // is answered after `t1` was set, its organisation is discarded.
  const isCurrent = taskId === (yield select(selectContextTaskId()));
  if (isCurrent && organization && profile.data)
    yield put(setOrganization(organization, profile.data));
}

export function* setOrganizationFromTask(): SagaIterator<void> {
  yield* takeEveryOf(SET_TASK, fetchTaskOrganization);
}

/** `setOrganizationFromTask` must listen before `syncTaskContextFromUrl` sets the first task. */
export const appContextSagas = [
  elevatePermissionsSaga,
  setOrganizationFromTask,
  syncTaskContextFromUrl,
];
