import { startApp } from './core/startup';

export const store = startApp();
