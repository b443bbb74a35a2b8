/** Why a part of the screen failed: an app error, a failed request, or only a message. */
export type SectionError = {
  message?: string;
  status?: number | string;
  statusText?: string;
  issue?: readonly { diagnostics?: string }[];
  /** A link to show instead of the button that reloads the page. */
  action?: { text: string; url: string };
};

/** Falsy while there is no error. */
export type ReportedError = SectionError | string | false | null | undefined;
