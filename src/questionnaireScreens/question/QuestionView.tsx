import Collapse from '@mui/material/Collapse';
import type { CSSProperties, ReactNode } from 'react';
import { FormInput, type FormInputProps } from '@/inputs';
import { glyphs, InheritColourIcon } from '@/ui';
import { type ColumnSizes, getColumnSizes } from './columnSizes';
import { QuestionFrame } from './QuestionFrame';
import { QuestionText, type QuestionWords } from './QuestionText';

export type QuestionViewProps = Partial<FormInputProps> &
  QuestionWords & {
    /** Replaces the input that `type` and `model` would select. */
    Input?: ReactNode;
    /** Rendered after the input. */
    children?: ReactNode;
    /**
     * False collapses and unmounts the question. Leave it undefined for a question that is always
     * visible.
     */
    visible?: boolean;
    colSizes?: ColumnSizes;
    /** Places the input below the text on wide screens too. */
    vertical?: boolean;
    compact?: boolean;
    /** Other answers decide whether the question is asked. */
    dependent?: boolean;
    /** The question begins a new part of the page and has a line above it. */
    isParent?: boolean;
    hideDivider?: boolean;
    hideGroupText?: boolean;
    /** The question is shown a second time, by an item that repeats other questions. */
    linked?: boolean;
    className?: string;
  };

/** One question of a form: its text and its input. */
export function QuestionView({
  text,
  subText,
  helpText,
  requiredQuestion,
  openModalHelpText,
  Input,
  children,
  visible,
  colSizes,
  vertical,
  compact,
  dependent,
  isParent,
  hideDivider,
  hideGroupText,
  linked,
  className,
  ...input
}: QuestionViewProps) {
  const { type = '', model = '', linkId, labelId = `${linkId ?? model}-text`, repeats } = input;
  const styles = readStyles(input.config);
  const notice = notices.find((style) => styles.includes(style));
  const isVertical = vertical || styles.includes('layout-vertical');
  const isAsked = type !== 'display' && type !== 'group';

  const hasWords = Boolean(text || subText) && !(type === 'group' && hideGroupText);
  const showsWords = hasWords && !(isVertical && !notice && (linked || type === 'BMI'));
  const isLabelled = showsWords && Boolean(text);
  const isStacked = !notice && (isVertical || styles.includes('layout-card'));
  const columns = isStacked ? stacked : (colSizes ?? getColumnSizes({ type, text, repeats }));

  const classes = [
    'question-view',
    className,
    ...styles,
    dependent && 'dependent',
    (compact || multiFieldTypes.includes(type)) && 'compact',
    isParent && !hideDivider && 'parent',
    input.confirmationRequired && 'unconfirmed',
  ];

  const question = (
    <QuestionFrame
      id={linkId}
      className={classes.filter(Boolean).join(' ')}
      style={styleOf(columns)}
      role={notice ? 'alert' : isLabelled ? 'group' : undefined}
      aria-labelledby={isLabelled ? labelId : undefined}
      data-linkid={linkId}
      data-model={input.model}
      data-questiontype={type}
      data-repeats={repeats}
    >
      {showsWords && (
        <div className="question-label">
          {notice === 'warning' && <InheritColourIcon icon={glyphs.exclamationCircle} size="lg" />}
          <QuestionText
            labelId={labelId}
            isHeading={type === 'group'}
            text={text}
            subText={subText}
            helpText={helpText}
            openModalHelpText={openModalHelpText}
            requiredQuestion={requiredQuestion && isAsked}
          />
        </div>
      )}
      {isAsked && (
        <div className="question-answers">
          {Input ?? <FormInput {...input} type={type} model={model} labelId={labelId} />}
          {children}
        </div>
      )}
    </QuestionFrame>
  );
  if (visible === undefined) return question;
  return (
    <Collapse in={visible} unmountOnExit>
      {question}
    </Collapse>
  );
}

const notices = ['information', 'warning'] as const;

const multiFieldTypes: readonly string[] = ['name', 'telecom'];

/** Codes under "question-style" in an item's configuration. Each is a CSS class of the question. */
function readStyles(config: FormInputProps['config']): readonly string[] {
  const styles = config?.['question-style'];
  return Array.isArray(styles) ? styles : [];
}

const stacked: ColumnSizes = [12, 12];

const styleOf = ([label, input]: ColumnSizes) =>
  label + input > 12 ? undefined : ({ '--columns': `${label}fr ${input}fr` } as CSSProperties);
