/*
 * Maps three input types to their rendering: a question gets one input per member, while
 * attachments and references only show what is stored.
 */
import { Control } from '@/core/forms';
import type { InputRow, InputRows } from '../inputRow';
import { NestedQuestionInput } from './NestedQuestionInput';
import { StoredRecord } from './StoredRecord';

const readOnly: InputRow = {
  render: ({ model }) => <Control model={model} component={StoredRecord} />,
};

export const questionRows: InputRows = {
  question: { render: (props) => <NestedQuestionInput {...props} />, showsOwnMessages: true },
  attachment: readOnly,
  reference: readOnly,
};
