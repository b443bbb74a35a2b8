import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { appCommonMessages, formatMessageOrString, MarkdownContent, type Message } from '@/ui';

const Question = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0.5rem 1rem',
  marginBottom: '1.5rem',
  // Label and input are side by side where both have room.
  '& > *': { flex: '1 1 16rem', minWidth: 0 },
  '&.compact': { marginBottom: '0.75rem', rowGap: '0.25rem' },
  '&.vertical': { flexDirection: 'column', flexWrap: 'nowrap', '& > *': { flex: 'none' } },
});

const LabelRow = styled('div')({ display: 'flex', alignItems: 'start', gap: '0.5rem' });

const Mark = styled('div')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.875rem',
}));

/** A markdown string, or a message that formats to one. */
export type Text = string | Message;

export function LabelText({ text }: { text: Text }) {
  return <MarkdownContent source={formatMessageOrString(useIntl(), text)} openLinksInNewTab />;
}

export type LabelLayout = {
  text?: Text;
  subText?: Text;
  /** Always renders the label above the input. */
  vertical?: boolean;
  /** Reduces the spacing, for the members of a composite input. */
  compact?: boolean;
};

type Props = LabelLayout & {
  labelId: string;
  mark?: 'required' | 'optional';
  help?: ReactNode;
  children: ReactNode;
};

/** Lays out an input with its label. */
export function LabelledFrame(props: Props) {
  const { text, subText, vertical, compact, labelId, mark, help, children } = props;
  return (
    <Question className={[vertical && 'vertical', compact && 'compact'].filter(Boolean).join(' ')}>
      {text && (
        <LabelRow>
          <div>
            <div id={labelId}>
              <LabelText text={text} />
            </div>
            {subText && <LabelText text={subText} />}
            {mark && (
              <Mark>
                <FormattedMessage {...appCommonMessages[mark]} />
              </Mark>
            )}
          </div>
          {help}
        </LabelRow>
      )}
      {children}
    </Question>
  );
}
