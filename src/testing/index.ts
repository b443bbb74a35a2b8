export { fetchFromBackend, type TestBackend } from './fetchFromBackend';
export { renderRoute, renderScreen } from './renderScreen';
