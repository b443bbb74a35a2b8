import { styled } from '@mui/material/styles';
import { type ReactNode, useId, useMemo } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { appCommonMessages, formatMessageOrString, MarkdownContent, type Message } from '@/ui';
import { HelpIcon } from '../basics/HelpIcon';
import type { FormInputProps } from '../inputProps';
import { MemberFormInput } from '../MemberFormInput';
import { validatorsOfType } from './validatorsOfType';

const Question = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0.5rem 1rem',
  marginBottom: '1.5rem',
  // Side by side where both have room.
  '& > *': { flex: '1 1 16rem', minWidth: 0 },
  '&.compact': { marginBottom: '0.75rem', rowGap: '0.25rem' },
  '&.vertical': { flexDirection: 'column', flexWrap: 'nowrap', '& > *': { flex: 'none' } },
});

const LabelRow = styled('div')({ display: 'flex', alignItems: 'start', gap: '0.5rem' });

const Mark = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.875rem',
}));

/** A markdown text or a message that gives one. */
type Text = string | Message;

export type LabelledInputProps = FormInputProps & {
  text?: Text;
  subText?: Text;
  helpText?: Text;
  /** The label always stands above the input. */
  vertical?: boolean;
  /** Less space around it, for the members of a composite input. */
  compact?: boolean;
  /** Shows the mark of a required question without adding its validator. */
  showRequiredMark?: boolean;
  /** Stands below the input. */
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
  const isMarked = required || showRequiredMark;
  const intl = useIntl();
  const ownId = useId();
  const labelId = input.labelId ?? `${input.linkId ?? ownId}-text`;
  const toSource = (words: Text) => formatMessageOrString(intl, words);
  const allValidators = useMemo(
    () => ({ ...validatorsOfType(type, required), ...validators }),
    [type, required, validators],
  );

  return (
    <Question className={[vertical && 'vertical', compact && 'compact'].filter(Boolean).join(' ')}>
      {text && (
        <LabelRow>
          <div>
            <div id={labelId}>
              <MarkdownContent source={toSource(text)} openLinksInNewTab />
            </div>
            {subText && <MarkdownContent source={toSource(subText)} openLinksInNewTab />}
            {(isMarked || showOptionalLabel) && (
              <Mark>
                <FormattedMessage {...appCommonMessages[isMarked ? 'required' : 'optional']} />
              </Mark>
            )}
          </div>
          {helpText && (
            <HelpIcon>
              <MarkdownContent source={toSource(helpText)} openLinksInNewTab />
            </HelpIcon>
          )}
        </LabelRow>
      )}
      <MemberFormInput
        {...input}
        labelId={text ? labelId : input.labelId}
        validators={allValidators}
      />
      {children}
    </Question>
  );
}
