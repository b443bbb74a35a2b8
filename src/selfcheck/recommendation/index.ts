export { isResultUnjudged } from './isResultUnjudged';
