/** What the page of the viewer tells the screen around it when it can show nothing. */
export const viewerFailed = 'The document could not be shown';
