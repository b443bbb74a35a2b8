export { pathSegment } from './pathSegment';
export { safeAppPath } from './safeAppPath';
export { safeDecode } from './safeDecode';
export { safeHref } from './safeHref';
export { safeMerge } from './safeMerge';
export { scrubAddress } from './scrubAddress';
