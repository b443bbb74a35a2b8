import { styled } from '@mui/material/styles';
import { type ComponentProps, type ReactNode, useId } from 'react';
import { FormattedMessage } from 'react-intl';
import { Slider } from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import { scaleMessages } from './scaleMessages';
import type { ScaleProps } from './scaleProps';

// A slider with a tooltip has margins for the tooltip, so its area is wider.
const Area = styled('div')({ maxWidth: 700, '&.without-tooltip': { maxWidth: 600 } });

const LabelRow = styled('div')({
  display: 'flex',
  // Labels that have no room beside each other move below each other, and stay at their end.
  flexWrap: 'wrap',
  columnGap: 8,
  // Large text may use the whole width.
  width: 'max(85%, min(100%, 14em))',
  maxWidth: 600,
  margin: '0 auto',
  textAlign: 'center',
  '& > *': { marginInline: 'auto' },
  '& > :first-child': { marginInlineStart: 0 },
  '& > :last-child': { marginInlineEnd: 0 },
});

type Props = ScaleProps<number> &
  Pick<ComponentProps<typeof Slider>, 'min' | 'max' | 'step' | 'valueLabels'> & {
    /** Renders the tooltip for a value. Without this function there is no tooltip. */
    renderValue?: (value: number) => ReactNode;
    /** Labels in a row below the slider. */
    children?: ReactNode;
  };

/** The `Slider` of `@/ui` as the input of a question. */
export function AnswerSlider(props: Props) {
  const { value, onChange, min, max, step, valueLabels, renderValue, disabled, children } = props;
  const unansweredId = useId();
  const isUnanswered = typeof value !== 'number';
  const confirm = () => {
    if (props.confirmationRequired && !disabled && !isUnanswered) onChange(value);
  };
  return (
    // A click confirms an earlier answer. It is handled in the capture phase, so that a click on a
    // tick can still change the answer afterwards.
    <Area className={renderValue ? undefined : 'without-tooltip'} onClickCapture={confirm}>
      <Slider
        {...ariaOf({ ...props, required: undefined })}
        aria-describedby={
          [isUnanswered && unansweredId, props.errorsId].filter(Boolean).join(' ') || undefined
        }
        value={value}
        onChange={onChange}
        min={min}
        max={max}
        step={step}
        valueLabels={valueLabels}
        disabled={disabled}
      >
        {renderValue && <ValueTooltip renderValue={renderValue} />}
        <Slider.Ticks />
      </Slider>
      {/* Screen readers also read out the position of a slider that nobody has moved. */}
      {isUnanswered && (
        <span hidden id={unansweredId}>
          <FormattedMessage {...scaleMessages.unanswered} />
        </span>
      )}
      {children && <LabelRow>{children}</LabelRow>}
    </Area>
  );
}

function ValueTooltip({ renderValue }: Required<Pick<Props, 'renderValue'>>) {
  const { value, numericValue } = Slider.useSliderState();
  return <Slider.Tooltip>{value === undefined ? '?' : renderValue(numericValue)}</Slider.Tooltip>;
}
