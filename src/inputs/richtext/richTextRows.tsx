import { Control } from '@/core/forms';
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

const RichTextLoader = onDemand(
  () => import('./RichTextEditor'),
  ({ RichTextEditor }, props) => <Control component={RichTextEditor} {...props} />,
  { isTyped: true },
);

// The editor is too large to prefetch for a question that may never be shown.
export const richTextRows: InputRows = { richtext: { ...RichTextLoader, preload: undefined } };
