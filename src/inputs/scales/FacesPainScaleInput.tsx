/*
 * Lets a child choose one of three faces, built as native radio buttons that are hidden visually
 * and drawn as SVG faces. The chosen score goes to `onChange`, and the face whose score equals
 * `value` is shown enlarged. Mounting the input also starts the instruction tour if the store says
 * that it is due.
 */
import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import { useEffect, useId } from 'react';
import { useIntl } from 'react-intl';
import { useAppStore } from '@/core/store';
import { makeSelectNextTour, startTour, TourId } from '@/core/tours';
import { faceScores } from '@/questionnaire/model';
import { focusRing } from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import { PainFace } from './PainFace';
import { scaleMessages } from './scaleMessages';
import type { ScaleProps } from './scaleProps';

/**
 * The scores serve as React keys and decide which face is checked, so they must differ from each
 * other.
 */
const faces = [
  { level: 'mild', score: faceScores.mild, name: scaleMessages.mildFace },
  { level: 'moderate', score: faceScores.moderate, name: scaleMessages.moderateFace },
  { level: 'severe', score: faceScores.severe, name: scaleMessages.severeFace },
] as const;

const Row = styled('div')({ display: 'flex', maxWidth: 480 });

/**
 * The state selectors use `+`, so the SVG must directly follow its input. A checked face grows
 * from 50% to 87.5% of its cell (50% × 1.75) and stays inside it; a transform does not move the
 * neighbours.
 */
const Choice = styled('label')(({ theme }) => ({
  position: 'relative',
  display: 'flex',
  flex: '1 1 0',
  alignItems: 'center',
  justifyContent: 'center',
  aspectRatio: '1',
  '& > svg': { borderRadius: '50%', cursor: 'pointer', transition: 'transform 150ms' },
  '& > :checked + svg': { transform: 'scale(1.75)' },
  '& > :focus-visible + svg': focusRing(theme),
  '& > :disabled + svg': { cursor: 'not-allowed' },
  '@media (prefers-reduced-motion: reduce)': { '& > svg': { transition: 'none' } },
}));

const selectDueTour = makeSelectNextTour([TourId.sfpsInstructions]);

/** The simplified faces pain scale: three faces for a child to choose from. */
export function FacesPainScaleInput(props: ScaleProps<number>) {
  const { value, onChange, disabled } = props;
  const { formatMessage } = useIntl();
  // Radio buttons with the same name exclude each other, so each mounted input needs its own name.
  const group = `sfps-pain${useId()}`;
  const store = useAppStore();
  // The state is read once on mount instead of being subscribed to, so later changes in the store
  // do not start the tour here.
  useEffect(() => {
    const tourId = selectDueTour(store.getState());
    if (tourId) store.dispatch(startTour(tourId, true));
  }, [store]);

  return (
    <Row role="radiogroup" {...ariaOf(props)}>
      {faces.map(({ level, score, name }) => (
        <Choice key={score}>
          <input
            type="radio"
            name={group}
            style={visuallyHidden}
            aria-label={formatMessage(name)}
            checked={value === score}
            disabled={disabled}
            onChange={() => onChange(score)}
          />
          <PainFace level={level} size="50%" />
        </Choice>
      ))}
    </Row>
  );
}
