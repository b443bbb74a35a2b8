import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { HelpIcon } from '../../../inputs';
import {
  appCommonMessages,
  formatMessageOrString,
  MarkdownContent,
  type Message,
} from '../../../ui';

/** A markdown text, or a message that gives one. */
type Text = string | Message;

export type QuestionWords = {
  text?: Text;
  subText?: Text;
  helpText?: Text;
  requiredQuestion?: boolean;
  /** Gets the address of a link to one of the questionnaire's help texts. */
  openModalHelpText?: (address: string) => void;
};

const Line = styled('div')(({ theme }) => ({
  fontSize: '1.125rem',
  lineHeight: 1.4,
  // What follows the text goes on in its last line.
  '& .question-text, & .question-text > div, & p:last-of-type': { display: 'inline' },
  '& .help-wrapper': { marginInlineStart: 8, verticalAlign: 'middle' },
  '& h4': { margin: 0, color: theme.palette.primary.main, fontSize: '1.25rem' },
}));

const RequiredMark = styled('span')(({ theme }) => ({
  color: theme.palette.text.secondary,
  fontSize: '0.875rem',
}));

const SubText = styled(MarkdownContent)(({ theme }) => ({
  marginTop: theme.spacing(0.5),
  color: theme.palette.text.secondary,
  fontSize: '0.875rem',
}));

export function QuestionText({ labelId, ...words }: QuestionWords & { labelId: string }) {
  const { text, subText, helpText, requiredQuestion, openModalHelpText } = words;
  const intl = useIntl();
  const links = { openLinksInNewTab: true, openModalHelpText };
  return (
    <>
      {text && (
        <Line>
          <div id={labelId} className="question-text">
            <MarkdownContent source={formatMessageOrString(intl, text)} {...links} />
            {requiredQuestion && ' '}
            {requiredQuestion && (
              <RequiredMark className="requiredLabel">
                <FormattedMessage {...appCommonMessages.required} />
              </RequiredMark>
            )}
          </div>
          {helpText && (
            <HelpIcon>
              <MarkdownContent source={formatMessageOrString(intl, helpText)} {...links} />
            </HelpIcon>
          )}
        </Line>
      )}
      {subText && <SubText source={formatMessageOrString(intl, subText)} {...links} />}
    </>
  );
}
