/** What the error page shows: a message, a line for each issue, and perhaps a button. */
export type AppErrorRecord = {
  message?: string;
  issue?: readonly { diagnostics?: string }[];
  action?: { text: string; url: string };
};
