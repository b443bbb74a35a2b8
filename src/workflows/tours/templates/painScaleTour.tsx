/*
 * Defines a tour with a single step that prepares a child for a question about pain. It shows
 * three faces, the words to read aloud and a player for a recording. The elements are created once
 * when the module loads, and what depends on the language or theme is resolved when they render.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { TourId } from '@/core/tours';
import { PainFace } from '@/inputs';
import {
  appCommonMessages,
  BodyText,
  DocumentReferenceViewer,
  glyphs,
  InheritColourIcon,
  KitText,
} from '@/ui';
import { type TourTemplate, wholePage } from '../tourTemplate';
import { painScaleMessages as messages } from './publicTourMessages';
import { IconLine } from './stepParts';

/**
 * Selects the document that `Player` shows.
 */
const spokenInstructionsId = '98b20555-66e4-4444-8b23-5081717f7dec';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(2),
  marginBottom: theme.spacing(2),
}));

const Player = styled(DocumentReferenceViewer)({ width: '100%' });

/**
 * The image role turns the three faces into one picture with one label for screen readers. The
 * order, from mild to severe, must match the words in `forChild`.
 */
function Faces() {
  return (
    <Row role="img" aria-label={useIntl().formatMessage(messages.picture)}>
      <PainFace level="mild" size={64} />
      <PainFace level="moderate" size={64} />
      <PainFace level="severe" size={64} />
    </Row>
  );
}

const instructions = (
  <>
    <BodyText text={messages.forParent} />
    <BodyText
      text={
        <em>
          <KitText text={messages.forChild} />
        </em>
      }
    />
    <IconLine>
      <InheritColourIcon icon={glyphs.speaker} />
      <KitText text={messages.hear} />
    </IconLine>
    {/* The notices of the player are as high as their container, which must not be the dialog. */}
    <div>
      <Player id={spokenInstructionsId} />
    </div>
  </>
);

/**
 * The only step is also the last one, so its button would read "Done" without the `last` label
 * given here.
 */
export const painScaleTour: TourTemplate = {
  id: TourId.sfpsInstructions,
  type: 'singlePage',
  props: { locale: { last: appCommonMessages.nextButton } },
  steps: [{ ...wholePage, image: <Faces />, title: messages.header, content: instructions }],
};
