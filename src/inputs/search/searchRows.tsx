/*
 * Maps two control types for choice questions to their inputs. Each module is loaded by a dynamic
 * import, and `Control` receives the input as its `component`.
 */
import { Control } from '@/core/forms';
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

export const searchRows: InputRows = {
  'search-select': onDemand(
    () => import('./SearchSelectInput'),
    ({ SearchSelectInput }, props) => <Control component={SearchSelectInput} {...props} />,
    { members: ['choice'] },
  ),
  'async-select': onDemand(
    () => import('./AsyncSelectInput'),
    ({ AsyncSelectInput }, props) => <Control component={AsyncSelectInput} {...props} />,
    { members: ['choice'] },
  ),
};
