export { fieldFactories } from './demographics/fieldFactories';
export type { FormField } from './demographics/formField';
export { FormBuilderProvider } from './formBuilder/FormBuilderProvider';
export { FormQuestions } from './formBuilder/FormQuestions';
export type { FormQuestion } from './formBuilder/formQuestion';
export { testingFrequencyMessages } from './formMessages/testingFrequencyMessages';
export { FormBuilderTaskView } from './questionnaireForm/FormBuilderTaskView';
export { findTaskView } from './taskViews/taskViewsByType';
