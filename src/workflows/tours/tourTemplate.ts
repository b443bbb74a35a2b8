import type { ComponentType, ReactNode } from 'react';
import type { Message, TextOrMessage } from '@/ui';
import type { ValueOf } from '@/vocabulary';

export const TourType = {
  banner: 'banner',
  carousel: 'carousel',
  kwpCarousel: 'kwpCarousel',
  targeted: 'targeted',
  singlePage: 'singlePage',
  inline: 'inline',
} as const;
export type TourType = ValueOf<typeof TourType>;

export type StepContentProps = { orgName?: string; done: () => void; onCancel?: () => void };

/** The part of the user's workflow role that the tours read. */
export type WorkflowRoleSettings = {
  trelVoConfig?: {
    accessToSettings?: boolean;
    manageAdmins?: boolean;
    manageRegCodesAndGroups?: string;
    dunmire?: { viewTestResults?: boolean };
  };
};

export type TourStep = {
  /** Selector of the element to highlight; "body" for the whole page. */
  target: string;
  placement?: 'center' | 'top';
  title?: TextOrMessage | ((user: { name?: string }) => TextOrMessage);
  subtitle?: TextOrMessage;
  image?: ReactNode;
  content?: TextOrMessage | ComponentType<StepContentProps>;
  onNext?: () => void;
  /** Selector of an element to click before the step shows. */
  clickBeforeStep?: string;
  /** Called when the user clicks the highlighted element. */
  spotlightClickHandler?: () => void;
  /** The step is left out unless this function returns a truthy value. */
  requiredWorkflowRoles?: (settings: WorkflowRoleSettings) => unknown;
  /** No margin around the highlighted element, and no gap before the step's box. */
  isTight?: boolean;
  hideBackButton?: boolean;
};

export type ButtonLabel = string | Message;

export type TourOptions = {
  /** Labels of the buttons; `back: false` drops that button. */
  locale?: { back?: ButtonLabel | false; last?: ButtonLabel; skip?: ButtonLabel };
  hideBackButton?: boolean;
  hideDoneButton?: boolean;
};

export type TourTemplate = {
  id: string;
  /** Defaults to `singlePage`. */
  type?: TourType;
  props?: TourOptions;
  surveyId?: string;
  steps: readonly TourStep[];
};

export const wholePage = { target: 'body', placement: 'center' } as const;
