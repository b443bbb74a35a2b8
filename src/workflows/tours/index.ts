export { TourView as default } from './TourView';
