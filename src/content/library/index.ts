export { buildCompositionUrl, readPageText, relatedPages } from './compositionTree';
export { CardLink, TableOfContentsCard } from './TableOfContentsCard';
export { useLibraries } from './useLibraries';
