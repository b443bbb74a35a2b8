export { DiagnosticsPanel } from './DiagnosticsPanel';
export { DeveloperToolsContext } from './developerToolsContext';
export { removeServiceWorkers } from './removeServiceWorkers';
