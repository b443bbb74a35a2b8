import type { ComponentType } from 'react';
import { withInjectedReducer } from '@/core/store';
import { qnrReducer } from './qnrReducer';
import { questionnaireResponseFormsReducer } from './questionnaireResponseForms';

/** Gives a screen what it needs of the store to have a questionnaire answered. */
export const withQuestionnaireSlices = <Props extends object>(Screen: ComponentType<Props>) =>
  withInjectedReducer(
    { key: 'qnr', reducer: qnrReducer },
    withInjectedReducer(
      { key: 'questionnaireResponse', reducer: questionnaireResponseFormsReducer },
      Screen,
    ),
  );
