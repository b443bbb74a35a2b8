import type { ComponentProps } from 'react';
import { RemainingCharacters } from './RemainingCharacters';
import { longestText, SingleLineField } from './SingleLineField';

/**
 * A text field with a note below it when it is full: browsers cut off a longer text without a word.
 */
export function TextInput(props: ComponentProps<typeof SingleLineField>) {
  const { value, maxLength = longestText } = props;
  return (
    <>
      <SingleLineField {...props} />
      <RemainingCharacters count={maxLength - (value ?? '').length} onlyAtLimit />
    </>
  );
}
