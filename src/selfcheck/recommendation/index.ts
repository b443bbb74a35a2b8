export { isResultUnjudged } from './isResultUnjudged';
export { useAdviceStatus } from './useAdviceStatus';
