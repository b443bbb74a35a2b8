import type { ComponentType } from 'react';
import { withInjectedReducer } from '@/core/store';
import { qnrReducer } from './qnrReducer';
import { questionnaireResponseFormsReducer } from './questionnaireResponseForms';

/** Adds the slices that a questionnaire needs to the store when the screen is rendered. */
export const withQuestionnaireSlices = <Props extends object>(Screen: ComponentType<Props>) =>
  withInjectedReducer(
    { key: 'qnr', reducer: qnrReducer },
    withInjectedReducer(
      { key: 'questionnaireResponse', reducer: questionnaireResponseFormsReducer },
      Screen,
    ),
  );
