export { FormBuilderTaskView } from './questionnaireForm/FormBuilderTaskView';
export { findTaskView, type TaskView, taskViewsByType } from './taskViews/taskViewsByType';
