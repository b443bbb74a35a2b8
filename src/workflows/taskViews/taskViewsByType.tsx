import type { ComponentType } from 'react';
import { LazyComponent } from '@/core/routing';
import { QuestionnaireResponseScreen, type TaskViewProps } from '@/questionnaireScreens';
import { UnsupportedTaskView } from './UnsupportedTaskView';

type TaskView = ComponentType<TaskViewProps>;

const loadProfileView = () => import('../profile/PatientProfileTaskView');

/** The component for each type of task, by the type's code. */
const taskViewsByType: Readonly<Record<string, TaskView>> & { unsupported: TaskView } = {
  'update-profile': (props) => <LazyComponent loadComponent={loadProfileView} {...props} />,
  'complete-questionnaire': QuestionnaireResponseScreen,
  tracker: QuestionnaireResponseScreen,
  unsupported: UnsupportedTaskView,
};

/** Returns the component that handles a task type, or a notice if the type is not supported. */
export function findTaskView(type: string | undefined): TaskView {
  // The type comes from the server. Without this check, a type such as "constructor" would find an
  // inherited property of the object.
  const view = type && Object.hasOwn(taskViewsByType, type) ? taskViewsByType[type] : undefined;
  return view ?? taskViewsByType.unsupported;
}
