import Rating from '@mui/material/Rating';
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { scaleRanges } from '@/questionnaire/model';
import { formatMessageOrString } from '@/ui';
import { InputParts } from '../basics/InputParts';
import { scaleMessages } from './scaleMessages';
import type { ScaleProps } from './scaleProps';

const { max } = scaleRanges.rating;

/** With text of normal size, even the narrowest phone has room for the words beside the circles. */
const besideCircles = '@media (min-width: 20em)';

const Row = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'auto auto',
  justifyContent: 'space-between',
  gap: theme.spacing(1),
  maxWidth: 'max-content',
  '& > :last-child': { textAlign: 'end' },
  '& > .MuiRating-root': {
    gridArea: '2 / 1 / auto / span 2',
    justifyContent: 'space-between',
    width: 'auto',
    minWidth: 0,
    fontSize: '1rem',
  },
  '& .MuiRating-root > label': { minWidth: 0 },
  '& .MuiRating-icon': { padding: '0.5em calc(1em / 6)', color: theme.palette.primary.main },
  [besideCircles]: {
    display: 'flex',
    alignItems: 'center',
    gap: '0.75em',
    textAlign: 'center',
    '& > *': { flexShrink: 9999 },
    '& > :last-child': { textAlign: 'inherit' },
    // The circles only shrink where the words cannot.
    '& > .MuiRating-root': { flexShrink: 1 },
  },
}));

// Visible overflow, because the edge of an SVG falls on whole pixels and can cut off the line.
const Circle = styled('svg')({ width: '1.75em', minWidth: 0, overflow: 'visible' });

const circle = (fill: 'currentColor' | 'none') => (
  <Circle aria-hidden viewBox="0 0 28 28" fill={fill} stroke="currentColor" strokeWidth="2">
    <circle cx="14" cy="14" r="13" />
  </Circle>
);

export function RatingScale(
  props: Omit<ScaleProps<number>, 'onChange'> & { onChange: (rating: number | null) => void },
) {
  const { value = null, onChange, disabled } = props;
  const intl = useIntl();
  return (
    <InputParts {...props}>
      <Row>
        <FormattedMessage tagName="span" {...scaleMessages.veryPoor} />
        <Rating
          max={max}
          value={value}
          // MUI clears the rating when the selected value is clicked again. Here such a click
          // confirms the answer.
          onChange={({ type }, rating) => onChange(type === 'click' ? value : rating)}
          disabled={disabled}
          icon={circle('currentColor')}
          emptyIcon={circle('none')}
          getLabelText={(rating) =>
            formatMessageOrString(intl, { ...scaleMessages.rating, values: { rating, max } })
          }
          emptyLabelText={intl.formatMessage(scaleMessages.noRating)}
        />
        <FormattedMessage tagName="span" {...scaleMessages.veryGood} />
      </Row>
    </InputParts>
  );
}
