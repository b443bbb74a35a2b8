import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { type FieldPath, useResolvedModel } from '@/core/forms';

const Frame = styled('div')({ paddingBottom: '0.5rem' });

type Props = { model: FieldPath; children: ReactNode };

/** Marks the element around a question's input, so that `goToField` can find it. */
export const FieldMark = ({ model, children }: Props) => (
  <Frame data-field={useResolvedModel(model)}>{children}</Frame>
);

const controls = '[role=radiogroup], input, select, textarea, button';

/** Of the given fields, scrolls to the one that comes first on the page and focuses its input. */
export function goToField(paths: readonly FieldPath[]): void {
  const isMeant = ({ dataset: { field } }: HTMLElement) =>
    paths.some((path) => path === field || path.startsWith(`${field}.`));
  const [first] = [...document.querySelectorAll<HTMLElement>('[data-field]')].filter(isMeant);
  const control = first?.querySelector<HTMLElement>(controls);
  // A focused radio button looks selected, so focus the group instead.
  if (control?.matches('[role=radiogroup]')) control.tabIndex = -1;
  control?.focus({ preventScroll: true });
  first?.scrollIntoView({ block: 'center', behavior: 'smooth' });
}
