export { FormBuilderTaskView } from './FormBuilderTaskView';
