/*
 * Maps a BMI to its advice through a table of adjoining ranges that covers everything from 0 up.
 */
import type { MessageDescriptor } from 'react-intl';
import { bmiMessages as messages } from './bmiMessages';

const category = (low: number, high: number, value: string, advisoryText: MessageDescriptor) => ({
  range: { low, high },
  value,
  advisoryText,
});

/** A range includes its low end and excludes its high end. The advisory texts are markdown. */
export const bmiCategories = [
  category(0, 15, 'Very severely underweight', messages.severelyUnderweightAdvice),
  category(15, 16, 'Severely underweight', messages.severelyUnderweightAdvice),
  category(16, 18.5, 'Underweight', messages.underweightAdvice),
  category(18.5, 25, 'Normal (healthy weight)', messages.normalAdvice),
  category(25, 30, 'Overweight', messages.overweightAdvice),
  category(30, 35, 'Obese Class I (Moderately obese)', messages.obeseAdvice),
  category(35, 40, 'Obese Class II (Severely obese)', messages.severelyObeseAdvice),
  category(40, Infinity, 'Obese Class III (Very severely obese)', messages.severelyObeseAdvice),
];

/**
 * Expects the rounded BMI, because rounding can change the category: 24.96 is normal, but "25.0"
 * is overweight.
 */
export function bmiAdvisoryText(roundedBmi: string | number | undefined): MessageDescriptor {
  // `undefined` becomes the text "undefined" and parses to NaN.
  const bmi = Number.parseFloat(String(roundedBmi));
  // Comparisons with NaN are false, so no range matches and the prompt for height and weight is
  // returned.
  const found = bmiCategories.find(({ range }) => range.low <= bmi && bmi < range.high);
  return found?.advisoryText ?? messages.enterHeightAndWeight;
}
