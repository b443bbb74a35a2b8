/*
 * Texts for the BMI question: its title and explanation, the names of the weight groups, a prompt
 * and the advice. `bmiCategories` picks the advice by range and falls back to
 * `enterHeightAndWeight` when there is no usable BMI. Some ranges share a text: both below 16 use
 * `severelyUnderweightAdvice`, and both from 35 up use `severelyObeseAdvice`.
 */
import { defineMessages } from 'react-intl';

/**
 * The `**` in the advice is markdown for bold, so these texts need a markdown renderer, and
 * translations have to keep the marks in pairs. The texts take no arguments; a curly brace added
 * to one would be read as the start of an argument. The BMI tests match parts of the default
 * advice, such as "Normal Weight".
 */
export const bmiMessages = defineMessages({
  yourBMI: { id: 'app.components.FormInputs.quantity.bmi.yourBMI', defaultMessage: 'Your BMI' },
  helpTextTitle: {
    id: 'app.components.FormInputs.quantity.bmi.helpTextTitle',
    defaultMessage: 'Body Mass Index',
  },
  helpTextMessage: {
    id: 'app.components.FormInputs.quantity.bmi.helpTextMessage',
    defaultMessage:
      '(BMI) is a standard method used to approximate body mass. Abnormal BMI is an indicator of health risk in approximately 73% of people and should be discussed with your doctor.',
  },
  under: { id: 'app.components.FormInputs.quantity.bmi.under', defaultMessage: 'Under' },
  normal: { id: 'app.components.FormInputs.quantity.bmi.normal', defaultMessage: 'Normal' },
  over: { id: 'app.components.FormInputs.quantity.bmi.over', defaultMessage: 'Over' },
  obese: { id: 'app.components.FormInputs.quantity.bmi.obese', defaultMessage: 'Obese' },
  enterHeightAndWeight: {
    id: 'app.components.FormInputs.quantity.bmi.enterHeightAndWeight',
    defaultMessage: 'Enter your height and weight to see your BMI',
  },
  severelyUnderweightAdvice: {
    id: 'app.components.FormInputs.quantity.bmi.severelyUnderweightAdvice',
    defaultMessage:
      'Your BMI is in the **Underweight** category. **Visit your doctor as soon as you can to discuss.**',
  },
  underweightAdvice: {
    id: 'app.components.FormInputs.quantity.bmi.underweightAdvice',
    defaultMessage:
      'Your BMI is in the **Underweight** category. Talk with your doctor for more information.',
  },
  normalAdvice: {
    id: 'app.components.FormInputs.quantity.bmi.normalAdvice',
    defaultMessage: 'Great, your BMI is in the **Normal Weight** category!',
  },
  overweightAdvice: {
    id: 'app.components.FormInputs.quantity.bmi.overweightAdvice',
    defaultMessage:
      'Your BMI is in the **Overweight** category. Talk with your doctor for more information.',
  },
  obeseAdvice: {
    id: 'app.components.FormInputs.quantity.bmi.obeseAdvice',
    defaultMessage:
      'Your BMI is in the **Obese** category. Talk with your doctor for more information.',
  },
  severelyObeseAdvice: {
    id: 'app.components.FormInputs.quantity.bmi.severelyObeseAdvice',
    defaultMessage:
      'Your BMI is in the **Obese** category. **Visit your doctor as soon as you can to discuss.**',
  },
});
