/** What the error page shows: a message, a line for each issue, and perhaps a button. */
export type AppErrorRecord = {
  message?: string;
  issue?: readonly { diagnostics?: string }[];
  action?: { text: string; url: string };
};

/** Whether the error belongs on the error page. A failed request has a `status`, even if undefined. */
export function isAppError(error: AppErrorRecord | string | false | null | undefined): boolean {
  return (
    typeof error === 'object' && error !== null && Boolean(error.issue) && !('status' in error)
  );
}
