/*
 * Draws one part of an answer: a `LabelledFrame` with label, marks and help icon around a
 * `MemberFormInput`. The props are split in two, so that the layout props stay with the frame and
 * the others reach the input, along with the validators for its type.
 */
import { type ReactNode, useId, useMemo } from 'react';
import { HelpIcon } from '../basics/HelpIcon';
import type { FormInputProps } from '../inputProps';
import { MemberFormInput } from '../MemberFormInput';
import { type LabelLayout, LabelledFrame, LabelText, type Text } from './LabelledFrame';
import { validatorsOfType } from './validatorsOfType';

export type LabelledInputProps = FormInputProps &
  LabelLayout & {
    helpText?: Text;
    /** Shows the mark of a required question without adding its validator. */
    showRequiredMark?: boolean;
    /** Rendered below the input. */
    children?: ReactNode;
  };

/** `LabelledQuestionInput` for a member of a composite input. */
export function LabelledMemberInput(props: LabelledInputProps) {
  const {
    text,
    subText,
    helpText,
    vertical,
    compact,
    showRequiredMark,
    children,
    validators,
    ...input
  } = props;
  const { type, required, showOptionalLabel } = input;
  // Has an effect only on a member without `required` and `showRequiredMark`, since those two win
  // when the mark is chosen.
  const optionalMark = showOptionalLabel ? 'optional' : undefined;
  const ownId = useId();
  // An explicit `labelId` wins. Otherwise a `linkId` of `1.2` gives `1.2-text`, and the generated
  // id serves inputs that have neither.
  const labelId = input.labelId ?? `${input.linkId ?? ownId}-text`;
  // The given validators are spread last, so one of them replaces the type's validator of the same
  // name. The memo keeps the object the same between renders until a dependency changes.
  const allValidators = useMemo(
    () => ({ ...validatorsOfType(type, required), ...validators }),
    [type, required, validators],
  );

  // The frame renders the element with `labelId` only if there is a `text`, so without one the
  // input must not refer to that id.
  return (
    <LabelledFrame
      {...{ text, subText, vertical, compact, labelId }}
      mark={required || showRequiredMark ? 'required' : optionalMark}
      help={
        helpText && (
          <HelpIcon>
            <LabelText text={helpText} />
          </HelpIcon>
        )
      }
    >
      <MemberFormInput
        {...input}
        labelId={text ? labelId : input.labelId}
        validators={allValidators}
      />
      {children}
    </LabelledFrame>
  );
}
