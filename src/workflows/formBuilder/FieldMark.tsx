import type { ReactNode } from 'react';
import { type FieldPath, useResolvedModel } from '../../core/forms';

type Props = { model: FieldPath; children: ReactNode };

/** Stands around a question's input, so that an error can lead to it. */
export const FieldMark = ({ model, children }: Props) => (
  <div data-field={useResolvedModel(model)}>{children}</div>
);

/** Brings the first of the fields into view, in the order of the page, with the focus on it. */
export function goToField(paths: readonly FieldPath[]): void {
  const isMeant = ({ dataset: { field } }: HTMLElement) =>
    paths.some((path) => path === field || path.startsWith(`${field}.`));
  const [first] = [...document.querySelectorAll<HTMLElement>('[data-field]')].filter(isMeant);
  const control = first?.querySelector<HTMLElement>('input, select, textarea, button');
  control?.focus({ preventScroll: true });
  first?.scrollIntoView({ block: 'center', behavior: 'smooth' });
}
