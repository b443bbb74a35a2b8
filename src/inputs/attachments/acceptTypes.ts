const videoTypes =
  'video/x-msvideo, video/x-flv, video/x-m4v, video/quicktime, video/mp4, video/webm, video/x-ms-wmv';

/** Some file choosers offer too few films for the wildcard. Undefined accepts any file. */
export function expandAcceptTypes(accept?: string | null): string | undefined {
  return accept ? accept.toLowerCase().replace('video/*', videoTypes) : undefined;
}

/** By the rules of a file input's `accept`, which browsers apply to neither drops nor "All files". */
export function isAccepted(file: { name?: string; type: string }, accept?: string): boolean {
  if (!accept) return true;
  const type = file.type.toLowerCase();
  return accept.split(',').some((untrimmed) => {
    const entry = untrimmed.trim();
    if (entry.startsWith('.')) return file.name?.toLowerCase().endsWith(entry);
    return entry.endsWith('/*') ? type.startsWith(entry.slice(0, -1)) : type === entry;
  });
}
