import { Map as ImmutableMap, type MapOf } from 'immutable';
import { appShellActionTypes, type shellActions } from '../appState';
import { createApiReducer, type NamedRequestEvent, type RequestMap, requestIn } from '../requests';
import type { RootState } from '../store';
import {
  DOWNLOAD_TOKEN_API_PREFIX,
  DOWNLOAD_TOKEN_KEY,
  downloadTokenApi,
} from './downloadTokenActions';

type DownloadTokenState = MapOf<{ apis: RequestMap }>;

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: module augmentation
  interface RootSlices {
    'app/Token/download'?: DownloadTokenState;
  }
}

const apisReducer = createApiReducer(DOWNLOAD_TOKEN_API_PREFIX);

export function downloadTokenReducer(
  slice: DownloadTokenState | undefined,
  event: NamedRequestEvent | ReturnType<typeof shellActions.userSignedOut>,
): DownloadTokenState {
  if (event.type === appShellActionTypes.userSignedOut) {
    return ImmutableMap({ apis: ImmutableMap<string, unknown>() });
  }
  const apis = apisReducer(slice?.get('apis'), event);
  return slice?.set('apis', apis) ?? ImmutableMap({ apis });
}

/**
 * Selects the token for the URLs of stored files. Links and media elements need it in the URL,
 * because they cannot send an Authorization header.
 */
export const selectDownloadToken =
  () =>
  (root: RootState): string | undefined => {
    const requests = root.get(DOWNLOAD_TOKEN_KEY)?.get('apis');
    const request = requests && requestIn(requests, `${downloadTokenApi.name}/getDownloadToken`);
    return (request?.response as { token?: string } | null | undefined)?.token;
  };
