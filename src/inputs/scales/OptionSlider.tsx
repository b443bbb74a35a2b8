/*
 * Lets the user pick one of several coded options by moving a slider whose positions are the
 * indexes of the options. The incoming answer is translated to an index for `AnswerSlider`, and a
 * chosen index is translated back to its option before it reaches `onChange`. Options from the
 * pain scale system get a panel with a face above the slider and faces in the labels; other
 * options get a tooltip.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { codeOfOption } from '@/questionnaire/model';
import { MarkdownContent } from '@/ui';
import type { InputOption, InputProps } from '../inputProps';
import { markdownOfOption, textOfOption, toSelectOption } from '../select/selectOption';
import { AnswerSlider } from './AnswerSlider';
import { PainFace } from './PainFace';
import { faceOf, PAIN_SCALE_SYSTEM, painScaleFaces } from './painScaleFaces';
import type { ScaleProps } from './scaleProps';

type Props = ScaleProps<InputOption> &
  Pick<InputProps, 'options' | 'sliderMinLabel' | 'sliderMaxLabel'>;

/**
 * The default covers an index that has no option.
 */
const markdownOf = (option: InputOption = {}) => markdownOfOption(toSelectOption(option));

/**
 * A slider with one position for each option. For the codes of the pain scale it shows a panel with
 * a face instead of a tooltip.
 */
export function OptionSlider(props: Props) {
  const { options = [], value, onChange, sliderMinLabel, sliderMaxLabel, disabled } = props;
  const { formatMessage } = useIntl();
  // The first option that has a system decides for the whole list.
  const isPainScale = options.find(({ system }) => system)?.system === PAIN_SCALE_SYSTEM;
  // Options are compared by code, because a stored answer need not be the same object as the
  // option. No answer and an answer outside the list both give -1.
  const position = value
    ? options.findIndex((option) => codeOfOption(option) === codeOfOption(value))
    : -1;
  // An empty list gives 0 instead of -1, so the maximum does not fall below the minimum.
  const last = Math.max(options.length - 1, 0);

  // Labels are plain elements that still receive clicks when the input is disabled, so the check
  // has to be here.
  const choose = (index: number) => {
    const option = options[index];
    if (option && !disabled) onChange(option);
  };
  const labelAt = (index: number, label?: string) => {
    const option = options[index];
    return (
      option && (
        <PositionLabel
          option={option}
          label={label}
          hasFace={isPainScale}
          disabled={disabled}
          onClick={() => choose(index)}
        />
      )
    );
  };
  // The titles of the pain scale are assigned by position, which relies on options in the order of
  // the codes "0" to "10".
  const valueLabels = isPainScale
    ? painScaleFaces.options.map(({ title }) => formatMessage(title))
    : options.map((option) => textOfOption(toSelectOption(option)));

  // The spread passes an option as `value`, so the index must be set after it. Position -1 becomes
  // `undefined`, which `AnswerSlider` treats as unanswered, while 0 is a valid answer. With 11
  // options the middle label stands for index 5.
  return (
    <>
      {isPainScale && <PainPanel code={options[position]?.code} />}
      <AnswerSlider
        {...props}
        min={0}
        max={last}
        value={position < 0 ? undefined : position}
        onChange={choose}
        valueLabels={valueLabels}
        renderValue={
          isPainScale
            ? undefined
            : (index) => <MarkdownContent source={markdownOf(options[index])} />
        }
      >
        {labelAt(0, sliderMinLabel)}
        {isPainScale && labelAt(Math.floor(options.length / 2))}
        {labelAt(last, sliderMaxLabel)}
      </AnswerSlider>
    </>
  );
}

const Band = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(2),
  boxSizing: 'border-box',
  maxWidth: 600,
  // Room for the longest description of a pain level, so that the slider below the description does
  // not move while it is dragged.
  minHeight: '6.5rem',
  marginBottom: theme.spacing(2),
  padding: theme.spacing(1, 2),
  borderRadius: 4,
  backgroundColor: theme.palette.grey[200],
}));

/**
 * Without an answer the panel shows the face for code "0", though nothing has been chosen. An
 * unknown code leaves the band empty but keeps its height.
 */
function PainPanel({ code = String(painScaleFaces.defaultValue) }: { code?: string }) {
  const { formatMessage } = useIntl();
  const face = faceOf(code);
  return (
    <Band>
      {face && (
        <>
          <PainFace level={face.image} size={64} />
          <div>
            <strong>{`${formatMessage(face.title)} - ${code}/10`}</strong>
            <div>{formatMessage(face.text)}</div>
          </div>
        </>
      )}
    </Band>
  );
}

/** On a phone, the names of three faces have no room beside each other if their text is larger. */
const faceLabel = { fontSize: 'min(1em, 6.6vw)' };

/**
 * `minWidth` wins over `maxWidth`, so a long word can make the label wider than 30%.
 */
const LabelBox = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 4,
  maxWidth: '30%',
  minWidth: 'min-content',
  cursor: 'pointer',
  '&.disabled': { cursor: 'not-allowed' },
});

type LabelProps = {
  option: InputOption;
  label?: string;
  hasFace: boolean;
  disabled?: boolean;
  onClick: () => void;
};

/** A label that selects its option on click. Keyboard users move the slider instead. */
function PositionLabel({ option, label, hasFace, disabled, onClick }: LabelProps) {
  // A code outside the pain scale has no face, and the label then shows its text alone.
  const face = hasFace ? faceOf(option.code) : undefined;
  return (
    <LabelBox
      className={disabled ? 'disabled' : undefined}
      style={face && faceLabel}
      onClick={onClick}
    >
      <MarkdownContent source={label ? `${markdownOf(option)} - ${label}` : markdownOf(option)} />
      {face && (
        <>
          <PainFace level={face.image} size={40} />
          <FormattedMessage {...face.title} />
        </>
      )}
    </LabelBox>
  );
}
