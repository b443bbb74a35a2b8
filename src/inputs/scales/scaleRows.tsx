/*
 * Registers the scale inputs by question type and connects each one to the form through `Control`.
 * The dynamic imports keep the code of an input out of the initial load until it is requested.
 */
import { Control } from '@/core/forms';
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

/**
 * `numericSlider` and `painScale` import the same module, so loading one also brings the code of
 * the other.
 */
export const scaleRows: InputRows = {
  buttonizedCounter: onDemand(
    () => import('./ButtonizedCounter'),
    ({ ButtonizedCounter }, props) => <Control component={ButtonizedCounter} {...props} />,
    { isTyped: true },
  ),
  numericSlider: onDemand(
    () => import('./NumericSlider'),
    ({ NumericSlider }, props) => <Control component={NumericSlider} {...props} />,
  ),
  painScale: onDemand(
    () => import('./NumericSlider'),
    ({ PainScale }, props) => <Control component={PainScale} {...props} />,
  ),
  slider: onDemand(
    () => import('./OptionSlider'),
    ({ OptionSlider }, props) => <Control component={OptionSlider} {...props} />,
  ),
  sfps: onDemand(
    () => import('./FacesPainScaleInput'),
    ({ FacesPainScaleInput }, props) => <Control component={FacesPainScaleInput} {...props} />,
  ),
  rating: onDemand(
    () => import('./RatingScale'),
    ({ RatingScale }, props) => <Control component={RatingScale} {...props} />,
  ),
};
