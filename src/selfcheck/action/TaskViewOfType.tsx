import type { TaskViewProps } from '@/questionnaireScreens';
import { findTaskView } from '@/workflows';

export default function TaskViewOfType(props: TaskViewProps) {
  const TaskView = findTaskView(props.task.code);
  return <TaskView {...props} />;
}
