/** A missing list of tasks counts as empty. */
export type TaskList<Task> = readonly Task[] | null | undefined;
