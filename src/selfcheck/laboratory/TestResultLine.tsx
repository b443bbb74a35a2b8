/*
 * Lays out one row: a stack of icon layers beside one or two lines of text, greyed when the result
 * has expired.
 */
import { styled } from '@mui/material/styles';
import { IconLayers } from '@/shell/widgets';
import { groundInForcedColours, InheritColourIcon, KitText, type TextOrMessage } from '@/ui';
import type { IconLayer } from './getTestResultPresentation';

const Line = styled('div')<{ $isExpired?: boolean }>(({ theme, $isExpired }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(1.5),
  color: $isExpired ? theme.palette.text.disabled : undefined,
  '& .layers': { flexShrink: 0 },
  '& .layers:not(:empty)': groundInForcedColours(theme.palette.common.white),
}));

/**
 * The smaller size applies only below a first line. When the secondary text stands alone, as for
 * an expired result without a previous one, it keeps the normal size.
 */
const SecondLine = styled('div')({ '* + &': { fontSize: 14 } });

type Props = {
  icons?: readonly IconLayer[];
  hideIcon?: boolean;
  testResult?: TextOrMessage;
  secondaryText?: TextOrMessage;
  isExpired?: boolean;
};

/** One test result. Without an icon its space stays empty, so that the texts of all rows align. */
export function TestResultLine({
  icons = [],
  hideIcon,
  testResult,
  secondaryText,
  isExpired,
}: Props) {
  // The transform is the key of each layer, so two layers of one icon must differ in it. An
  // expired line passes no layer colour, which lets the disabled text colour apply.
  return (
    <Line $isExpired={isExpired}>
      <IconLayers>
        {!hideIcon &&
          icons.map(({ glyph, colour, transform }) => (
            <InheritColourIcon
              key={transform}
              icon={glyph}
              style={{ transform, color: isExpired ? undefined : colour }}
            />
          ))}
      </IconLayers>
      <div>
        {testResult && (
          <div>
            <KitText text={testResult} />
          </div>
        )}
        {secondaryText && (
          <SecondLine>
            <KitText text={secondaryText} />
          </SecondLine>
        )}
      </div>
    </Line>
  );
}
