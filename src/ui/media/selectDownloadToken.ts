import type { MapOf } from 'immutable';
import { type RequestMap, requestIn } from '@/core/requests';
import type { RootState } from '@/core/store';

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface takes rows from other files
  interface RootSlices {
    'app/Token/download'?: MapOf<{ apis: RequestMap }>;
  }
}

const request = 'app/Token/download/api/token/getDownloadToken';

/** Opens stored files to links, which cannot carry the sign-in's own token. */
export const selectDownloadToken =
  () =>
  (root: RootState): string | undefined => {
    const requests = root.get('app/Token/download')?.get('apis');
    const response = requests && requestIn(requests, request)?.response;
    return (response as { token?: string } | null | undefined)?.token;
  };
