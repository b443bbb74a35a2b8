/*
 * Renders the buttons for the dialog, notice and targeted views of a tour.
 */
import { useIntl } from 'react-intl';
import { appCommonMessages, Button, formatMessageOrString } from '@/ui';
import type { ButtonLabel } from './tourTemplate';
import type { TourSteps } from './useTourSteps';

/** The buttons Skip, Back and Next. Tour templates find a button by its `title` to click it. */
export function TourButtons(tour: TourSteps) {
  const { locale = {}, step, index, isLast } = tour;
  // Defaults replace only `undefined`, so an empty `back` label removes the Back button. `skip`
  // has no default: the Skip button appears only if the tour gives it a label.
  const { back = appCommonMessages.backButton, last = appCommonMessages.doneButton, skip } = locale;
  const intl = useIntl();
  const labelled = (label: ButtonLabel) => {
    const text = formatMessageOrString(intl, label);
    return { text, title: text };
  };
  // The first step has nothing to go back to. Otherwise the tour can hide the button for all
  // steps, or a step just for itself.
  const hasBack = index > 0 && !tour.hideBackButton && !step.hideBackButton;
  return (
    <>
      {skip && <Button.Secondary {...labelled(skip)} onClick={tour.skip} />}
      {back && hasBack && (
        <Button.Secondary {...labelled(back)} onClick={() => tour.goTo(index - 1)} />
      )}
      {!(isLast && tour.hideDoneButton) && (
        <Button.Primary
          {...labelled(isLast ? last : appCommonMessages.nextButton)}
          onClick={tour.next}
        />
      )}
    </>
  );
}
