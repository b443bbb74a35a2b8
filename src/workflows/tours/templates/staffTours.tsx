/*
 * Builds the guided tours for staff screens out of small step builders. pointAt makes a plain
 * step; thenClick, clickFirst, asLast and onlyIf each return a copy with one field set, so they
 * can be nested and the step constants can be shared between tours. A step's onNext runs before
 * the tour moves on, which lets one step click the control that the next one highlights. targeted
 * then wraps a list of steps with the common button labels.
 */
import { styled } from '@mui/material/styles';
import { TourId } from '@/core/tours';
import { appCommonMessages, BodyText, KitText, type Message } from '@/ui';
import { clickButtonTitled, clickElement } from '../clickElement';
import {
  type TourStep,
  type TourTemplate,
  type WorkflowRoleSettings,
  wholePage,
} from '../tourTemplate';
import { staffTourMessages as messages } from './staffTourMessages';
import { withBold } from './stepParts';

const tourTarget = (name: string) => `[data-tour-target="${name}"]`;

/**
 * A click on the highlight presses the Next button, so it takes the same path as that button,
 * onNext included. The message ids serve as React keys, so one step must not repeat a message.
 */
const pointAt = (target: string, ...paragraphs: Message[]): TourStep => ({
  target,
  content: paragraphs.map((message) => <BodyText key={message.id} text={withBold(message)} />),
  spotlightClickHandler: clickButtonTitled(appCommonMessages.nextButton),
});

/** Leaving the step with Next also clicks its target, or `target` if it is given. */
const thenClick = (step: TourStep, { target } = step): TourStep => ({
  ...step,
  onNext: clickElement(target),
});

/**
 * Suits a step whose predecessor may be left out: it clicks its own target instead of relying on
 * the onNext of the step before.
 */
const clickFirst = (step: TourStep): TourStep => ({ ...step, clickBeforeStep: step.target });

/**
 * The button of a last step has the gotIt label, so the handler from pointAt would look for the
 * wrong title there. The label must stay equal to locale.last in targeted.
 */
const asLast = (step: TourStep): TourStep => ({
  ...step,
  spotlightClickHandler: clickButtonTitled(messages.gotIt),
});

const onlyIf = (
  step: TourStep,
  isAllowed: (config: NonNullable<WorkflowRoleSettings['trelVoConfig']>) => unknown,
): TourStep => ({
  ...step,
  // A role without trelVoConfig is checked as an empty object, so role.accessToSettings is
  // undefined and the step is dropped instead of the check throwing.
  requiredWorkflowRoles: ({ trelVoConfig }) => isAllowed(trelVoConfig ?? {}),
});

const targeted = (id: string, steps: TourStep[]): TourTemplate => ({
  id,
  type: 'targeted',
  props: { locale: { last: messages.gotIt, skip: messages.skipTour } },
  steps,
});

const welcome: TourStep = {
  ...pointAt('body', messages.welcome),
  ...wholePage,
  onNext: () => window.scrollTo(0, 100),
};
const filters = (...paragraphs: Message[]): TourStep => ({
  ...pointAt(tourTarget('trelvo-filters'), ...paragraphs),
  placement: 'top',
});
const pages = thenClick({ ...pointAt('#pages-nav-dropdown', messages.pages), isTight: true });
const settings = thenClick(pointAt(tourTarget('settings'), messages.settings));
const staff = { ...pointAt(tourTarget('manage-staff'), messages.staff), hideBackButton: true };
const codes = pointAt(tourTarget('manage-registration-codes'), messages.registrationCodes);
/**
 * Already has the handler for a last step, so it must stay at the end of the tours that use it.
 */
const categories = asLast(pointAt(tourTarget('manage-categories'), messages.categories));
const individuals = pointAt(tourTarget('manage-individuals'), messages.individuals);
/**
 * staffWelcome ends with this step inside thenClick, so its closing button also clicks the target:
 * onNext runs before the tour is finished.
 */
const materials = pointAt(tourTarget('manage-educational-materials'), messages.materials);
const createPrefix = pointAt(tourTarget('create-prefix-button'), messages.createPrefix);

/**
 * Next on staff clicks the target of codes, and Next on codes clicks that of categories. The chain
 * relies on these steps staying together in this order.
 */
const administration = [
  pages,
  settings,
  thenClick(staff, codes),
  thenClick(codes, categories),
  categories,
];

const NoticeText = styled('span')(({ theme }) => ({ color: theme['status-blue-text-colour'] }));

/** For the screens that an organisation's staff work in. */
export const staffTours: readonly TourTemplate[] = [
  targeted(TourId.trelVo, [
    welcome,
    filters(messages.filterByStatus, messages.green, messages.red, messages.grey),
    ...administration,
  ]),
  targeted(TourId.jzc, [welcome, filters(messages.filterByScreening), ...administration]),
  targeted(TourId.dunmire, [
    welcome,
    onlyIf(
      filters(messages.filterByResult, messages.negative, messages.positive, messages.pending),
      (role) => role.dunmire?.viewTestResults,
    ),
    onlyIf(pages, (role) => role.accessToSettings),
    onlyIf(settings, (role) => role.accessToSettings),
    onlyIf(clickFirst(staff), (role) => role.accessToSettings && role.manageAdmins),
    onlyIf(
      clickFirst(codes),
      (role) => role.accessToSettings && role.manageRegCodesAndGroups === 'all',
    ),
    onlyIf(
      clickFirst(categories),
      (role) => role.accessToSettings && role.manageRegCodesAndGroups !== 'none',
    ),
  ]),
  targeted(TourId.setupAdminWelcome, [welcome, ...administration]),
  targeted(TourId.jzqWelcome, [
    welcome,
    pages,
    settings,
    asLast({ ...individuals, hideBackButton: true }),
  ]),
  targeted(TourId.staffSelfSignup, [settings, thenClick(codes), asLast(thenClick(createPrefix))]),
  targeted(TourId.staffWelcome, [welcome, pages, asLast(thenClick(materials))]),
  {
    id: TourId.help,
    type: 'targeted',
    props: { locale: { last: messages.gotIt } },
    steps: [
      asLast({
        target: tourTarget('help-button'),
        title: messages.tipTitle,
        content: withBold(messages.tip, { lineBreak: <br /> }),
      }),
    ],
  },
  {
    id: TourId.bulkImportNotice,
    type: 'inline',
    steps: [
      {
        target: 'body',
        title: messages.importTitle,
        content: (
          <NoticeText>
            <KitText text={withBold(messages.import)} />
          </NoticeText>
        ),
      },
    ],
  },
  {
    id: 'organization-verified',
    steps: [{ ...wholePage, title: messages.verifiedTitle, content: messages.verified }],
  },
];
