import type { TaskViewProps } from '../../questionnaire/screens';
import { findTaskView } from '../../workflows';

export default function TaskViewOfType(props: TaskViewProps) {
  const TaskView = findTaskView(props.task.code);
  return <TaskView {...props} />;
}
