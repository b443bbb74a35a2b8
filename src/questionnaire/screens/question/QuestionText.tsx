import { useIntl } from 'react-intl';
import { HelpIcon } from '../../../inputs';
import {
  appCommonMessages,
  formatMessageOrString,
  MarkdownContent,
  MarkdownRenderer,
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

// Only the title of the screen stands above the headings of groups.
const belowTheTitle = { h4: 'h2' } as const;

export function QuestionText({ labelId, ...words }: QuestionWords & { labelId: string }) {
  const { text, subText, helpText, requiredQuestion, openModalHelpText } = words;
  const intl = useIntl();
  const links = { openLinksInNewTab: true, openModalHelpText };
  return (
    <>
      {text && (
        <div id={labelId} className="question-text">
          <MarkdownRenderer
            source={formatMessageOrString(intl, text)}
            renderers={belowTheTitle}
            {...links}
          />
          {requiredQuestion && (
            <span className="requiredLabel">{intl.formatMessage(appCommonMessages.required)}</span>
          )}
        </div>
      )}
      {helpText && (
        <HelpIcon>
          <MarkdownContent source={formatMessageOrString(intl, helpText)} {...links} />
        </HelpIcon>
      )}
      {subText && (
        <div className="question-subtext">
          <MarkdownRenderer source={formatMessageOrString(intl, subText)} {...links} />
        </div>
      )}
    </>
  );
}
