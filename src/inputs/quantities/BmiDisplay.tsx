/*
 * Derives the body mass index from the store and presents it as advice text and as a marker on a
 * scale. The number flows one way: the selector computes it, this component rounds it, the advice
 * uses the rounded value and the scale takes both.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID } from '@/fhir';
import { largeTextOnPhone, MarkdownRenderer, variables } from '@/ui';
import { HelpIcon } from '../basics/HelpIcon';
import type { InputProps } from '../inputProps';
import { BmiScale } from './BmiScale';
import { bmiAdvisoryText } from './bmiCategories';
import { bmiMessages as messages } from './bmiMessages';
import { makeSelectBmi } from './makeSelectBmi';
import { useIsTyping } from './useIsTyping';

const Panel = styled('div')(({ theme }) => ({
  maxWidth: 450,
  padding: theme.spacing(2),
  border: `1px solid ${theme.palette.divider}`,
  borderRadius: theme.spacing(1),
  background: variables['default-white-background-colour'],
}));

/**
 * The columns leave a tenth of the width as the gap between them. With large text on a phone they
 * become one column.
 */
const Summary = styled('div')({
  display: 'grid',
  gridTemplateColumns: '25% 65%',
  [largeTextOnPhone]: { gridTemplateColumns: 'minmax(0, 1fr)' },
  justifyContent: 'space-between',
  alignItems: 'start',
});

const Title = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: '0.25rem',
});

/**
 * The advice is rendered from Markdown, whose paragraphs would otherwise bring their own margins
 * and font size.
 */
const Advice = styled('div')({ fontSize: '1.125rem', '& p': { margin: 0, fontSize: 'inherit' } });

const measuredQuestions = [HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID];

/**
 * Shows the body mass index of the form's height and weight answers. It writes nothing. While the
 * user types, it shows none, because "17" on the way to "170" would give alarming advice.
 */
export function BmiDisplay({ form }: InputProps) {
  const { formatMessage } = useIntl();
  // Passing the factory to useState runs it once per mounted display, so the same selector serves
  // all its renders.
  const [selectBmi] = useState(makeSelectBmi);
  const isTyping = useIsTyping(measuredQuestions);
  const bmi = useAppSelector((state) => (isTyping ? undefined : selectBmi(state, { form })));
  // Keeps one decimal: 24.96 becomes 249.6, then 250, then 25. The advice therefore agrees with
  // the number shown. Without a BMI the result stays undefined.
  const rounded = bmi && Math.round(bmi * 10) / 10;
  // The status role lets screen readers announce new advice without moving the focus.
  return (
    <Panel>
      <Summary>
        <Title>
          <strong>
            <FormattedMessage {...messages.yourBMI} />
          </strong>
          <HelpIcon>
            <strong>{formatMessage(messages.helpTextTitle)}</strong>{' '}
            {formatMessage(messages.helpTextMessage)}
          </HelpIcon>
        </Title>
        <Advice role="status">
          <MarkdownRenderer source={formatMessage(bmiAdvisoryText(rounded))} />
        </Advice>
      </Summary>
      <BmiScale bmi={bmi} rounded={rounded} />
    </Panel>
  );
}
