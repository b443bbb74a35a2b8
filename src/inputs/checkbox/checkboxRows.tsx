/*
 * Maps the names of checkbox inputs to what renders them. Both open names share one row, which
 * differs from `checkbox` only in `openChoice`.
 */
import { Control } from '@/core/forms';
import type { InputRow, InputRows } from '../inputRow';
import { CheckboxGroup } from './CheckboxGroup';
import { CheckboxSelect } from './CheckboxSelect';

const open: InputRow = { render: (props) => <CheckboxGroup {...props} openChoice /> };

export const checkboxRows: InputRows = {
  checkbox: { render: (props) => <CheckboxGroup {...props} /> },
  'open-checkbox': open,
  'open-choice': open,
  'checkbox-select': {
    // The list stays open so that several boxes can be checked in one go.
    render: (props) => <Control component={CheckboxSelect} {...props} closeOnSelect={false} />,
    members: ['choice'],
  },
};
