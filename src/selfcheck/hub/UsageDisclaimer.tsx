/*
 * Renders a centred, italic note with a divider below it, provided that the symptom tracker's
 * feature flag is on.
 */
import { styled } from '@mui/material/styles';
import { useAppSelector } from '@/core/store';
import { Divider, KitText } from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import { selectHasSymptomTracker } from './hubFeatures';

const Text = styled('p')(({ theme }) => ({
  margin: theme.spacing(2, 0),
  color: theme.palette.text.secondary,
  fontStyle: 'italic',
  textAlign: 'center',
}));

/** Explains how the symptoms that people report are used. */
export function UsageDisclaimer() {
  // Leaving here drops the divider along with the text, so no stray line remains on the page.
  if (!useAppSelector(selectHasSymptomTracker)) return null;
  return (
    <>
      <Text id="italic-disclaimer">
        <KitText text={selfCheckMessages.informationUsage} />
      </Text>
      <Divider />
    </>
  );
}
