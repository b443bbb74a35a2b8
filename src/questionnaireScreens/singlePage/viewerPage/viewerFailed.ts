/** Message that the viewer page posts to its parent window when it cannot show the document. */
export const viewerFailed = 'The document could not be shown';
