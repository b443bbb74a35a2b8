/*
 * Turns a tour template and the user's stored progress into what a tour display needs: the steps
 * this user may see, the current one, and the functions to move or end. Steps are filtered by
 * role, then their titles and contents are resolved. The position lives in the store, so goTo
 * dispatches an update, while finishing and skipping are reported through onEnd.
 */
import type { ReactNode } from 'react';
import { selectContextOrganization, selectContextWorkflowRole } from '@/core/appContext';
import { selectUserProfile, type TourStatus, type UserTour } from '@/core/appState';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateTour } from '@/core/tours';
import { HumanName, type RawPatient } from '@/fhir';
import { KitText, type TextOrMessage } from '@/ui';
import type { TourOptions, TourStep, TourTemplate, WorkflowRoleSettings } from './tourTemplate';

/** A step with its title and content resolved for the user. */
export type ShownStep = Omit<TourStep, 'title' | 'content'> & {
  title: TextOrMessage;
  content: ReactNode;
};

/** The steps and navigation that every kind of tour renders from. */
export type TourSteps = TourOptions & {
  steps: readonly ShownStep[];
  step: ShownStep;
  index: number;
  isLast: boolean;
  goTo: (index: number) => void;
  /** Finishes the tour on its last step. */
  next: () => void;
  skip: () => void;
};

/** Returns undefined when the tour has no step for this user. */
export function useTourSteps(
  template: TourTemplate | undefined,
  tour: UserTour,
  onEnd: (status: TourStatus) => void,
): TourSteps | undefined {
  const dispatch = useAppDispatch();
  const role = useAppSelector(selectContextWorkflowRole());
  const orgName = useAppSelector(selectContextOrganization())?.display;
  const [person] = useAppSelector(selectUserProfile()).profiles ?? [];
  // The first given name of the first profile, or undefined if any part is missing.
  const name = HumanName.findName((person as RawPatient | undefined)?.name)?.given?.[0];
  const done = () => onEnd('finished');
  const skip = () => onEnd('skipped');

  // Filtering comes first, so positions count only the visible steps: if 4 of 7 remain, the last
  // index is 3. Content is rendered as a component only if it is a function; a memo component is
  // an object and would be treated as text.
  const steps = (template?.steps ?? [])
    .filter(
      ({ requiredWorkflowRoles: isMet }) => !isMet || isMet((role ?? {}) as WorkflowRoleSettings),
    )
    .map(({ title, content: Content, ...step }) => ({
      ...step,
      title: typeof title === 'function' ? title({ name }) : title,
      content:
        typeof Content === 'function' ? (
          <Content orgName={orgName} done={done} onCancel={skip} />
        ) : (
          <KitText text={Content} />
        ),
    }));
  const index = tour.step;
  const step = steps[index];
  // Also covers a missing template and a stored position past the end of the filtered list.
  if (!step) return undefined;

  const isLast = index === steps.length - 1;
  const goTo = (other: number) => dispatch(updateTour({ ...tour, step: other }));
  // onNext runs before the position changes or the tour ends, so the last step's action happens
  // too.
  const next = () => {
    step.onNext?.();
    if (isLast) done();
    else goTo(index + 1);
  };
  return { ...template?.props, steps, step, index, isLast, goTo, next, skip };
}
