export { northgateMining, organizationReference } from '../../backend/data/organizations';
export { testPlan } from '../../backend/data/questionnaires/testPlan';
export { type CheckIn, trackerHistory } from '../../backend/data/trackerHistory';
export { fetchFromBackend, type TestBackend } from './fetchFromBackend';
export { renderRoute, renderScreen } from './renderScreen';
