/*
 * Maps a laboratory result to its icon layers, short text and advice. There is one table for each
 * kind of observation status: preliminary, corrected and final, which also serves as the default.
 * getTestResultPresentation picks the table by status and then the entry by result, with a neutral
 * entry for results that the table lacks. The small helpers above the tables only build their
 * entries.
 */
import type { MessageDescriptor } from 'react-intl';
import { ObservationStatus } from '@/fhir';
import { carnWellTheme, type Glyph, glyphs, platformTheme, variables } from '@/ui';
import { LabTestResult, OrderStatus } from './labTestResult';
import { organizationMessages as messages } from './messages/organizationMessages';

/** One of the glyphs that form an icon. `transform` is the CSS for its size and position. */
export type IconLayer = { glyph: Glyph; colour: string; transform: string };

type ResultPresentation = {
  icons: IconLayer[];
  display: MessageDescriptor;
  description: MessageDescriptor;
};

type Presentations = Partial<Record<LabTestResult, ResultPresentation>>;

const { POS, PRESPOS, NEG, PENDING, IND, TNP, EXPIRED, NA, INV } = LabTestResult;

const red = variables['worklist-error-colour'];
const teal = variables['icon-default-dark-teal-colour'];
const grey = variables['status-grey-text-colour'];
const blue = carnWellTheme.palette.blue.dark;

/**
 * CSS applies the scale before a translation that is written to its left. The shift is thus a
 * share of the glyph's full size, not of its scaled size. TestResultLine uses the transform as the
 * React key, so the layers of one icon need different transforms.
 */
const layer = (glyph: Glyph, colour: string, transform = 'scale(1.3)'): IconLayer => ({
  glyph,
  colour,
  transform,
});

const positive = [layer(glyphs.virus, red)];
const negative = [layer(glyphs.virusSlash, teal)];
const indeterminate = [
  layer(glyphs.vial, blue),
  layer(glyphs.exclamationTriangle, blue, 'translate(55%, -40%) scale(0.55)'),
];
/**
 * The negative scale halves the bolt and also turns it by 180 degrees.
 */
const notProcessed = [
  layer(glyphs.flaskSolid, grey, 'translateY(5%) scale(1.4)'),
  layer(glyphs.bolt, variables['default-white-background-colour'], 'translateY(25%) scale(-0.5)'),
];
/**
 * Forms an icon from a small arrow on the left and the new result's glyph on the right, both in
 * the colour of the new result.
 */
const correctedTo = (glyph: Glyph, colour: string) => [
  layer(glyphs.arrowRight, colour, 'translateX(-50%) scale(0.6)'),
  layer(glyph, colour, 'translate(30%, -15%) scale(0.9)'),
];

const shown = (
  icons: IconLayer[],
  display: MessageDescriptor,
  description: MessageDescriptor,
): ResultPresentation => ({ icons, display, description });

/**
 * This entry has no icon. The final table reuses its texts but adds a question mark, so an expired
 * preliminary or corrected result has no icon.
 */
const expired = shown([], messages.testExpired, messages.recommendationExpired);
const unknown = shown([], messages.testNotAvailable, messages.testNotAvailable);

/**
 * This table has an entry for each LabTestResult. A new result value needs one too, or it falls
 * back to the neutral entry, because the Partial type lets a gap compile.
 */
const final: Presentations = {
  [POS]: shown(positive, messages.testPositive, messages.recommendationPositive),
  [PRESPOS]: shown(
    positive,
    messages.testPresumptivePositive,
    messages.recommendationPreliminaryPositive,
  ),
  [NEG]: shown(negative, messages.testNegative, messages.recommendationNegative),
  [IND]: shown(indeterminate, messages.testIndeterminate, messages.recommendationIndeterminate),
  [TNP]: shown(notProcessed, messages.testNotProcessed, messages.recommendationExpired),
  [INV]: shown(
    [layer(glyphs.exclamationTriangle, platformTheme.palette.warning.main)],
    messages.testInvalid,
    messages.recommendationInvalid,
  ),
  [PENDING]: shown(
    [layer(glyphs.virusSlash, grey)],
    messages.testPending,
    messages.recommendationNone,
  ),
  [EXPIRED]: { ...expired, icons: [layer(glyphs.question, variables['default-subtext-colour'])] },
  [NA]: shown([layer(glyphs.ban, grey)], messages.testNotAvailable, messages.recommendationNone),
};

/**
 * Results without an entry here are not looked up in the final table. A preliminary Invalid, for
 * example, gets the "not available" text and no icon.
 */
const preliminary: Presentations = {
  [POS]: shown(
    positive,
    messages.testPreliminaryPositive,
    messages.recommendationPreliminaryPositive,
  ),
  [NEG]: shown(
    negative,
    messages.testPreliminaryNegative,
    messages.recommendationPreliminaryNegative,
  ),
  [IND]: shown(
    indeterminate,
    messages.testPreliminaryIndeterminate,
    messages.recommendationPreliminaryIndeterminate,
  ),
  [EXPIRED]: expired,
};

const corrected: Presentations = {
  [POS]: shown(
    correctedTo(glyphs.virus, red),
    messages.testCorrectedToPositive,
    messages.recommendationCorrectedToPositive,
  ),
  [NEG]: shown(
    correctedTo(glyphs.virusSlash, teal),
    messages.testCorrectedToNegative,
    messages.recommendationCorrectedToNegative,
  ),
  [IND]: shown(
    [
      ...correctedTo(glyphs.vial, blue),
      layer(glyphs.exclamationTriangle, blue, 'translate(75%, -50%) scale(0.45)'),
    ],
    messages.testCorrectedToIndeterminate,
    messages.recommendationCorrectedToIndeterminate,
  ),
  [EXPIRED]: expired,
};

/**
 * Any status that is not listed here, not just "final", leads to the final table.
 */
const byStatus = new Map<string, Presentations>([
  [ObservationStatus.preliminary, preliminary],
  [ObservationStatus.amended, corrected],
]);

/** The icons, the short text and the advice of a result. */
export function getTestResultPresentation(
  result: LabTestResult,
  observationStatus: string = ObservationStatus.final,
  orderStatus: string = OrderStatus.COMPLETE,
): ResultPresentation {
  // The inner call leaves out the order status, so it defaults to complete and the recursion ends
  // after one step.
  if (orderStatus === OrderStatus.CANCELLED) return getTestResultPresentation(TNP);
  return (byStatus.get(observationStatus) ?? final)[result] ?? unknown;
}
