export { BorderedBox } from './BorderedBox';
export { DottingLoader } from './DottingLoader';
export { TitledDialog } from './TitledDialog';
