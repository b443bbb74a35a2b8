export { abandonTour, saveTour, startTour, updateTour } from './tourActions';
export { TourId } from './tourIds';
export { tourReducer } from './tourReducer';
export { tourSagas } from './tourSagas';
export {
  isTourDone,
  makeSelectNextTour,
  makeSelectUserTour,
  selectActiveTour,
} from './tourSelectors';
