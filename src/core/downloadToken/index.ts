export { fetchDownloadTokenWhenAuthenticated, updateDownloadToken } from './downloadTokenActions';
export { downloadTokenReducer, selectDownloadToken } from './downloadTokenReducer';
export { downloadTokenSagas } from './downloadTokenSagas';
