/*
 * Renders the view that fits the task's code and hands it a function that looks up the device's
 * patient only when called.
 */
import { useQueryClient } from '@/core/query';
import type { TaskViewProps } from '@/questionnaireScreens';
import { devicePatient } from '@/shell/remoteData';
import { findTaskView } from '@/workflows';

export default function TaskViewOfType(props: TaskViewProps) {
  const client = useQueryClient();
  const TaskView = findTaskView(props.task.code);
  return <TaskView {...props} readDevicePatient={() => devicePatient(client)?.resource} />;
}
