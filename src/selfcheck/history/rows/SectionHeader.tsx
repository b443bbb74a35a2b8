/*
 * Shows a section's heading and, if its charts use coloured marks, a button that opens and closes
 * the legends for them. The caller passes the chart types found in the section, and `legends` maps
 * them to components. The open state belongs to each header, so sections open independently.
 */
import { styled } from '@mui/material/styles';
import { type ComponentType, useState } from 'react';
import { useIntl } from 'react-intl';
import { Heading2, UnderlinedLinkButton } from '@/ui';
import type { SymptomChartType } from '../symptomRow';
import { symptomSummaryMessages as messages } from '../symptomSummaryMessages';
import { BooleanLegend, SeverityLegend, TestResultLegend } from './legends';

/**
 * Chart types that are not listed, such as `disjointLine`, need no legend.
 */
const legends: Partial<Record<SymptomChartType, ComponentType>> = {
  symptomSeverity: SeverityLegend,
  booleanOptions: BooleanLegend,
  positiveNegativeIndeterminate: TestResultLegend,
};

const Line = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  columnGap: theme.spacing(2),
  paddingInline: theme.spacing(2),
  fontFamily: theme.typography.fontFamily,
  fontSize: '0.875rem',
  // The button moves to a line of its own only when the heading's longest word needs the room.
  '& h2': { flex: '1 1 0', maxWidth: '100%' },
  '& button': { minHeight: 32 },
}));

const LegendBlock = styled('div')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: theme.spacing(1, 2),
  padding: theme.spacing(0.5, 2),
  color: theme.palette.text.secondary,
}));

/**
 * Chart types must be distinct, since each one serves as the key of its legend.
 */
type Props = { name?: string; chartTypesInSection: readonly SymptomChartType[] };

export function SectionHeader({ name, chartTypesInSection }: Props) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Returning an empty array makes `flatMap` drop a type without a legend. A section with only a
  // temperature chart thus ends up with no legends and gets no button.
  const ownLegends = chartTypesInSection.flatMap((type) => {
    const Legend = legends[type];
    return Legend ? <Legend key={type} /> : [];
  });
  // Names what a click will do, not the current state. The accessible name adds the section, which
  // tells the buttons of several sections apart.
  const toggle = formatMessage(isOpen ? messages.hideLegend : messages.showLegend);
  return (
    <>
      <Line>
        <Heading2 text={name} />
        {ownLegends.length > 0 && (
          <UnderlinedLinkButton
            aria-label={`${toggle} ${formatMessage(messages.for)} ${name}`}
            ariaExpanded={isOpen}
            onClick={() => setIsOpen(!isOpen)}
          >
            {toggle}
          </UnderlinedLinkButton>
        )}
      </Line>
      {isOpen && <LegendBlock>{ownLegends}</LegendBlock>}
    </>
  );
}
