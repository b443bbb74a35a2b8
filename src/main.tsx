/*
 * Polyfills are imported first, because they must run before the app's modules.
 */
import '@/app/polyfills';
import { startApp } from '@/app/startApp';

export const store = startApp();
