import { createRoot } from 'react-dom/client';
import { runtimeConfig } from './core/settings';
import { commonMessages } from './vocabulary';

const editionNames: Record<string, string> = {
  VELMORA: commonMessages.appName.defaultMessage,
  EV: commonMessages.evAppName.defaultMessage,
  SOLVANE: commonMessages.companyName.defaultMessage,
};

const root = document.getElementById('app');
if (root) createRoot(root).render(<h1>{editionNames[runtimeConfig.settings.BRAND ?? '']}</h1>);
