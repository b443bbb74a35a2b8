/** Content of the error page: a message, a line for each issue and a button to `action.url`. */
export type AppErrorRecord = {
  message?: string;
  issue?: readonly { diagnostics?: string }[];
  action?: { text: string; url: string };
};

/**
 * Whether the error was made for the error page, rather than by a failed request. Errors of
 * requests have a `status` property, even if it is undefined.
 */
export function isAppError(error: AppErrorRecord | string | false | null | undefined): boolean {
  return (
    typeof error === 'object' && error !== null && Boolean(error.issue) && !('status' in error)
  );
}
