import './polyfills';

export { startApp } from './startApp';
