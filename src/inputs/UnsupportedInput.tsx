import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { InputTypes } from '@/questionnaire/model';
import { appLogger } from '@/vocabulary';
import { inputMessages } from './inputMessages';

const questionTypes: readonly string[] = InputTypes;

/** Stands where a question has no input, so that nobody takes it for a question without one. */
export function UnsupportedInput({ type }: { type: string }) {
  useEffect(() => appLogger.error(`No input for questions of the type "${type}"`), [type]);
  return questionTypes.includes(type) ? (
    <FormattedMessage {...inputMessages.notSupportedYet} />
  ) : (
    `Unknown input type ${type}`
  );
}
