/*
 * Adapts the answer slider to plain numbers, with the value in a tooltip and optional texts at
 * both ends. The pain scale is the same slider with a fixed range, a step of 1 and translated end
 * labels.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { scaleRanges } from '@/questionnaire/model';
import type { InputProps } from '../inputProps';
import { AnswerSlider } from './AnswerSlider';
import { scaleMessages } from './scaleMessages';
import type { ScaleProps } from './scaleProps';

const Value = styled('span')({ fontSize: 30, fontWeight: 'bold' });

// `minWidth` overrides `maxWidth`, so that a long word fits.
const EndLabel = styled('div')({ maxWidth: '20%', minWidth: 'min-content' });

type Props = ScaleProps<number> &
  Pick<
    InputProps,
    | 'numericSliderMin'
    | 'numericSliderMax'
    | 'numericSliderStep'
    | 'sliderMinLabel'
    | 'sliderMaxLabel'
  >;

/**
 * With 0 and "No Pain" this gives "0 - No Pain"; without a label it gives just the number.
 */
const endText = (value: number, label?: string) => (label ? `${value} - ${label}` : value);

export function NumericSlider(props: Props) {
  // The defaults replace `undefined` only, so a configured minimum of 0 is kept.
  const {
    numericSliderMin: min = scaleRanges.numericSlider.min,
    numericSliderMax: max = scaleRanges.numericSlider.max,
    sliderMinLabel,
    sliderMaxLabel,
  } = props;
  // One label is enough to show both ends, so the other end then shows its bare number. Without
  // labels there is no row.
  return (
    <AnswerSlider
      {...props}
      min={min}
      max={max}
      step={props.numericSliderStep}
      renderValue={(value) => <Value>{value}</Value>}
    >
      {(sliderMinLabel || sliderMaxLabel) && (
        <>
          <EndLabel>{endText(min, sliderMinLabel)}</EndLabel>
          <EndLabel>{endText(max, sliderMaxLabel)}</EndLabel>
        </>
      )}
    </AnswerSlider>
  );
}

/**
 * The fixed settings come after the spread, so they win over settings of the same name in `props`.
 */
export function PainScale(props: ScaleProps<number>) {
  const { formatMessage } = useIntl();
  return (
    <NumericSlider
      {...props}
      numericSliderMin={scaleRanges.painScale.min}
      numericSliderMax={scaleRanges.painScale.max}
      numericSliderStep={1}
      sliderMinLabel={formatMessage(scaleMessages.noPain)}
      sliderMaxLabel={formatMessage(scaleMessages.severePain)}
    />
  );
}
