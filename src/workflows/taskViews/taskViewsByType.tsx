import type { ComponentType } from 'react';
import { LazyComponent } from '@/core/routing';
import { QuestionnaireResponseScreen, type TaskViewProps } from '@/questionnaireScreens';
import { UnsupportedTaskView } from './UnsupportedTaskView';

type TaskView = ComponentType<TaskViewProps>;

const loadProfileView = () => import('../profile/PatientProfileTaskView');

/** By the code of the task's type. */
const taskViewsByType: Readonly<Record<string, TaskView>> & { unsupported: TaskView } = {
  'update-profile': (props) => <LazyComponent loadComponent={loadProfileView} {...props} />,
  'complete-questionnaire': QuestionnaireResponseScreen,
  tracker: QuestionnaireResponseScreen,
  unsupported: UnsupportedTaskView,
};

/** Where a person works on a task of the given type. */
export function findTaskView(type: string | undefined): TaskView {
  // The type comes with the content: "constructor" must not find what every record has.
  const view = type && Object.hasOwn(taskViewsByType, type) ? taskViewsByType[type] : undefined;
  return view ?? taskViewsByType.unsupported;
}
