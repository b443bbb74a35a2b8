import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { HelpIcon } from '@/inputs';
import {
  appCommonMessages,
  formatMessageOrString,
  MarkdownContent,
  MarkdownRenderer,
  type Message,
  removeMarkdown,
} from '@/ui';

/** Markdown, either as a string or as a translated message. */
type Text = string | Message;

export type QuestionWords = {
  text?: Text;
  subText?: Text;
  helpText?: Text;
  requiredQuestion?: boolean;
  /** Called with the URL of the link when a person opens one of the questionnaire's help texts. */
  openModalHelpText?: (address: string) => void;
};

// A group heading follows the screen's h1 directly, so it must be an h2.
const belowTheTitle = { h4: 'h2' } as const;

type Props = QuestionWords & { labelId: string; isHeading?: boolean };

export function QuestionText({ labelId, isHeading, ...words }: Props) {
  const { text, subText, helpText, requiredQuestion, openModalHelpText } = words;
  const intl = useIntl();
  const links = { openLinksInNewTab: true, openModalHelpText };
  return (
    <>
      {text && (
        <div id={labelId} className="question-text">
          <Wording
            source={formatMessageOrString(intl, text)}
            isHeading={isHeading}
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

type WordingProps = ComponentProps<typeof MarkdownRenderer> & { isHeading?: boolean };

function Wording({ source, isHeading, ...markdown }: WordingProps) {
  if (!isHeading || source.startsWith('#'))
    return <MarkdownRenderer source={source} {...markdown} />;
  // Most headings are plain, and so need not wait for the code that reads markdown.
  if (removeMarkdown(source) === source) return <h2>{source}</h2>;
  return <MarkdownRenderer source={`#### ${source}`} {...markdown} />;
}
