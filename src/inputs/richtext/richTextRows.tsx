import { Control } from '@/core/forms';
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

const RichTextLoader = onDemand(
  () => import('./RichTextEditor'),
  ({ RichTextEditor }, props) => <Control component={RichTextEditor} {...props} />,
  { isTyped: true },
);

export const richTextRows: InputRows = { richtext: RichTextLoader };
