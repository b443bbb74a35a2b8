export { pathSegment } from './pathSegment';
export { safeAppPath } from './safeAppPath';
export { safeHref } from './safeHref';
export { safeMerge } from './safeMerge';
export { scrubAddress } from './scrubAddress';
