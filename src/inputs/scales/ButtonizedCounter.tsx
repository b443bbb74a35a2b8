/*
 * Renders a counter for a quantity: the count with its unit, a large button that adds one and a
 * small button that takes one away. It keeps no count of its own. A tap computes the next quantity
 * from the answer in the props and hands it to `onChange`, and the display moves on once the
 * caller passes the new answer back. The configured colour applies to the count and the large
 * button, while the small button stays white.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { QuantityAnswer } from '@/questionnaire/answers';
import { BsStyleButton, glyphs, InheritColourIcon, variables } from '@/ui';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { scaleMessages } from './scaleMessages';
import type { ScaleProps } from './scaleProps';

/** `text` is also the colour of the border and the shadow. */
type Colours = { background: string; text: string };

const white = {
  background: variables['default-white-background-colour'],
  text: variables['default-text-colour'],
};

/**
 * The keys are matched as exact strings, so '#d1edff' in lower case finds no entry and leads to
 * `white`.
 */
const counterButtonColours: Partial<Record<string, Colours>> = {
  '#D1EDFF': {
    background: variables['status-blue-background-colour'],
    text: variables['status-blue-text-colour'],
  },
  '#FFE7BE': {
    background: variables['status-yellow-background-colour'],
    text: variables['status-yellow-text-colour'],
  },
  '#FFFFFF': white,
};

const Column = styled('div')(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: theme.spacing(2),
  paddingBottom: theme.spacing(0.5),
  textAlign: 'center',
}));

const Count = styled('div')({ fontSize: '2.5rem', fontWeight: 'bold', lineHeight: 1.2 });
const Unit = styled('div')({ fontSize: '1.125rem', fontWeight: 'bold' });

/**
 * `colours` is for the styles alone and is not forwarded to the button. The doubled `&&` gives
 * these rules more weight than styles set through a single class. The colours apply while the
 * button is enabled, so a disabled button keeps its base look.
 */
const RoundButton = styled(BsStyleButton, {
  shouldForwardProp: (name) => name !== 'colours',
})<{ colours: Colours }>(({ colours: { background, text }, size }) => ({
  '&&': {
    ...(size === 'large'
      ? { width: 80, height: 80, padding: 10 }
      : { width: 50, height: 50, padding: 0 }),
    minWidth: 0,
    minHeight: 0,
    borderWidth: 2,
    borderRadius: '50%',
    fontSize: 18,
    textTransform: 'none',
    // Keeps quick taps from zooming the page.
    touchAction: 'manipulation',
  },
  '&&:enabled': {
    borderColor: text,
    backgroundColor: background,
    color: text,
    boxShadow: `0 4px ${text}`,
  },
  '&&:enabled:active': { boxShadow: 'none' },
  '&&:focus-visible': { outline: `2px solid ${text}`, outlineOffset: 5 },
}));

type Props = ScaleProps<QuantityAnswer> & Pick<InputProps, 'config' | 'unit'>;

export function ButtonizedCounter(props: Props) {
  const { value: answer, onChange, config, unit, disabled } = props;
  const { formatMessage } = useIntl();
  const colours = counterButtonColours[String(config?.['increment-button-colour'])] ?? white;
  // A missing answer counts as 0, and the result never drops below 0: 3 with step 1 gives 4, while
  // no answer with step -1 gives 0, which is then a real answer. `Number` keeps `+` from joining
  // strings.
  const add = (step: number) =>
    onChange({ value: Math.max(0, Number(answer?.value ?? 0) + step), unit: unit?.code });

  // The status role makes screen readers announce a new count. The no-break space keeps the line
  // at its height before there is an answer.
  return (
    <InputParts {...props}>
      <Column>
        <div role="status" style={{ color: colours.text }}>
          <Count data-testid="count-text">{answer?.value ?? '\u00a0'}</Count>
          {unit?.display && <Unit>{unit.code}</Unit>}
        </div>
        <RoundButton
          data-testid="counter-increment-button"
          aria-label={formatMessage(scaleMessages.increment)}
          size="large"
          colours={colours}
          disabled={disabled}
          onClick={() => add(1)}
        >
          <InheritColourIcon icon={glyphs.plus} size="2x" />
        </RoundButton>
        <RoundButton
          data-testid="counter-decrement-button"
          aria-label={formatMessage(scaleMessages.decrement)}
          size="small"
          colours={white}
          disabled={disabled}
          onClick={() => add(-1)}
        >
          <InheritColourIcon icon={glyphs.minus} />
        </RoundButton>
      </Column>
    </InputParts>
  );
}
