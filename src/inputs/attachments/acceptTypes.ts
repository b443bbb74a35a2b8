const videoTypes =
  'video/x-msvideo, video/x-flv, video/x-m4v, video/quicktime, video/mp4, video/webm, video/x-ms-wmv';

/**
 * Lower-cases an `accept` list and replaces `video/*` by single types, since some file choosers
 * hide common video formats for the wildcard. Returns undefined when any file is accepted.
 */
export function expandAcceptTypes(accept?: string | null): string | undefined {
  return accept ? accept.toLowerCase().replace('video/*', videoTypes) : undefined;
}

/**
 * Applies the matching rules of a file input's `accept`. Browsers ignore them for dropped files and
 * when the user switches the file chooser to "All files".
 */
export function isAccepted(file: { name?: string; type: string }, accept?: string): boolean {
  if (!accept) return true;
  const type = file.type.toLowerCase();
  return accept.split(',').some((untrimmed) => {
    const entry = untrimmed.trim();
    if (entry.startsWith('.')) return file.name?.toLowerCase().endsWith(entry);
    return entry.endsWith('/*') ? type.startsWith(entry.slice(0, -1)) : type === entry;
  });
}
