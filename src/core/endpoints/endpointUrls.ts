import { serviceUrl } from '../requests';
import { guessTimeZone } from '../settings';
import { path } from './describeRequest';

export const ACCESS_ENDPOINT = 'v1/access';

export function taskHospitalPath(taskId: string): string {
  return path`v1/Task/${taskId}/hospital`;
}

// Links and media elements cannot send headers, so the URLs below carry a download token.

export function documentDownloadUrl(id: string, token: string | undefined, name: string): string {
  return serviceUrl('apiPilot', path`v2/DocumentReference/${id}/download/${name}?${{ token }}`);
}

export const documentReferenceEndpoints = {
  base: 'v2/DocumentReference/',
  upload: 'v2/DocumentReference/upload',
  publicUpload: 'v2/DocumentReference/public/upload',
  download: (id: string, name: string, token: string) => documentDownloadUrl(id, token, name),
  view: (id: string, name: string, token: string, format?: string) =>
    serviceUrl('apiPilot', path`v2/DocumentReference/${id}/view/${name}?${{ token }}`) +
    (format ? path`&${{ format }}` : ''),
};

type TaskSummaryOptions = {
  pages?: string | readonly string[];
  contentType?: string;
  contentDisposition?: string;
  dynamic?: boolean;
  isPIQPreview?: boolean;
};

export function taskSummaryUrl(
  taskId: string,
  token: string,
  view?: string,
  options: TaskSummaryOptions = {},
): string {
  const query = {
    view,
    pages: options.pages,
    token,
    'Content-Type': options.contentType ?? 'application/pdf',
    'Content-Disposition': options.contentDisposition ?? 'attachment',
    timeZone: guessTimeZone(),
    dynamic: options.dynamic,
    isPIQPreview: options.isPIQPreview,
  };
  return serviceUrl('apiPilot', path`v1/Task/${taskId}/$summary?${query}`);
}
