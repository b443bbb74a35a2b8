export { ProvincePicker } from './ProvincePicker';
export { StartupSettings } from './StartupSettings';
