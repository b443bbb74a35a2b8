/*
 * Links the question type `diagram` to its input, whose code is imported on demand.
 */
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

export const diagramRows: InputRows = {
  diagram: onDemand(
    () => import('./DiagramInput'),
    ({ DiagramInput }, props) => <DiagramInput {...props} />,
    { showsOwnMessages: true, takesMessages: true },
  ),
};
