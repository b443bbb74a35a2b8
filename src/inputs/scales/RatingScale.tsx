import Rating from '@mui/material/Rating';
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { scaleRanges } from '@/questionnaire/model';
import { formatMessageOrString } from '@/ui';
import { InputParts } from '../basics/InputParts';
import { scaleMessages } from './scaleMessages';
import type { ScaleProps } from './scaleProps';

const { max } = scaleRanges.rating;

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: '0.75em',
  maxWidth: 'max-content',
  textAlign: 'center',
  '& .MuiRating-root': { flexShrink: 0, fontSize: '1rem' },
  '& .MuiRating-icon': { padding: '0.5em calc(1em / 6)', color: theme.palette.primary.main },
}));

const Circle = styled('span')({
  boxSizing: 'border-box',
  width: '1.75em',
  height: '1.75em',
  border: '2px solid',
  borderRadius: '50%',
  // Filled by its border, because high-contrast modes remove backgrounds.
  '&.filled': { borderWidth: '0.875em' },
});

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
          icon={<Circle className="filled" />}
          emptyIcon={<Circle />}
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
