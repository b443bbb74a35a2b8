export { buildTrendsToolUrl } from './buildTrendsToolUrl';
export { TrendsToolCard } from './TrendsToolCard';
