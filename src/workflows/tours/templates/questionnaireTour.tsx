/*
 * Defines a carousel of four steps that introduces the questionnaire with several pages. Each step
 * pairs a text with the same drawing, in which the part under discussion is framed; the welcome
 * step frames nothing.
 */
import { styled } from '@mui/material/styles';
import { TourId } from '@/core/tours';
import { PageStatusIcon, questionnaireBottomNavMessages } from '@/questionnaireScreens';
import { KitText } from '@/ui';
import { type TourTemplate, wholePage } from '../tourTemplate';
import { onboardingMessages as messages } from './publicTourMessages';
import { QuestionnaireSketch, useIsDesktop } from './QuestionnaireSketch';
import { withBold } from './stepParts';

/**
 * A grid of two columns, with the icons centred in the first and the texts aligned to the start of
 * the second.
 */
const Legend = styled('div')(({ theme }) => ({
  display: 'inline-grid',
  gridTemplateColumns: 'auto auto',
  placeItems: 'center start',
  gap: theme.spacing(0.5, 1),
  textAlign: 'start',
  '& > [role=img]': { justifySelf: 'center' },
}));

/**
 * Passed to the step as a component, not as an element, and reads the screen width when it
 * renders. The empty span fills the icon column of the last row. Without it, the text for sections
 * that are not started would slip into that column.
 */
function SectionIcons() {
  return (
    <>
      {useIsDesktop() && (
        <p>
          <KitText text={messages.navigate} />
        </p>
      )}
      <Legend>
        <PageStatusIcon status="complete" />
        <KitText text={messages.complete} />
        <PageStatusIcon status="incomplete" />
        <KitText text={messages.incomplete} />
        <span />
        <KitText text={messages.notStarted} />
      </Legend>
    </>
  );
}

/**
 * Reuses the label of the real button, so that the tip names it exactly as the user sees it.
 */
const buttonName = <KitText text={questionnaireBottomNavMessages.saveAndCloseButton} />;

export const questionnaireTour: TourTemplate = {
  id: TourId.questionnaireMultiPageOnboard,
  type: 'carousel',
  steps: [
    {
      ...wholePage,
      image: <QuestionnaireSketch />,
      title: messages.welcomeTitle,
      content: messages.welcome,
    },
    {
      ...wholePage,
      image: <QuestionnaireSketch highlight="menu" />,
      title: messages.navigateTitle,
      content: SectionIcons,
    },
    {
      ...wholePage,
      image: <QuestionnaireSketch highlight="save" />,
      title: messages.saveTitle,
      content: withBold(messages.save, { buttonName }),
    },
    {
      ...wholePage,
      image: <QuestionnaireSketch highlight="help" />,
      title: messages.helpTitle,
      content: messages.help,
    },
  ],
};
