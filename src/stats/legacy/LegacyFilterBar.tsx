/*
 * Draws a coloured band with a title, a description and two native selects, one for the area and
 * one for the measure. It holds no state: the current choice comes in through the props, and each
 * select hands its new value to a setter together with the other half of the choice. The choice
 * shown changes only when the parent passes new props.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { largeTextOnPhone, NativeSelect } from '@/ui';
import { areaOptions, country, LEGACY_REGION_ORDER } from '../figures/areas';
import { formatMeasureLabel, isLegacyMeasure, LegacyStatsMeasure } from '../figures/measures';
import { statsMessages } from '../figures/statsMessages';
import type { SetProvince, SetStat } from './useStatsChoice';

const Band = styled('div')(({ theme }) => ({
  paddingBlock: theme.spacing(2, 2.5),
  backgroundColor: theme.palette.filter?.background ?? theme.palette.tabs.background,
  color: theme.palette.common[runtimeConfig.isDoveruzUdu ? 'black' : 'white'],
  '& h2': { margin: 0, fontSize: '1.25rem' },
  '& p': { margin: theme.spacing(0.5, 0, 2) },
}));

/**
 * The minimum of 0 lets a column become narrower than its longest option, which could otherwise
 * push the grid past the edge of a narrow screen.
 */
const Selects = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'repeat(2, minmax(0, 16rem))',
  [largeTextOnPhone]: { gridTemplateColumns: 'minmax(0, 1fr)' },
  gap: 16,
  '& select': { paddingInline: '10px 28px', backgroundColor: theme.palette.common.white },
}));

type Props = {
  title: MessageDescriptor;
  description: MessageDescriptor;
  province: string | null;
  setProvince: SetProvince;
  stat: string;
  setStat: SetStat;
};

export function LegacyFilterBar({
  title,
  description,
  province,
  setProvince,
  stat,
  setStat,
}: Props) {
  const { formatMessage } = useIntl();
  // A province of null stands for the whole country, so it is looked up under the country's code.
  // The first select turns that code back into null when it is chosen.
  const area = province ?? country.code;
  // The province comes from outside and may not be among these options. The select then gets an
  // empty value instead of one that matches no option.
  const areas = areaOptions(LEGACY_REGION_ORDER);
  return (
    <Band>
      <Container maxWidth="md">
        <h2>
          <FormattedMessage {...title} />
        </h2>
        <p>
          <FormattedMessage {...description} />
        </p>
        <Selects>
          <NativeSelect
            id="regionSelect"
            name="region"
            aria-label={formatMessage(statsMessages.province)}
            placeholder={statsMessages.province}
            options={areas}
            value={areas.some(({ value }) => value === area) ? area : ''}
            onChange={(chosen) => setProvince(chosen === country.code ? null : chosen, null, stat)}
          />
          <NativeSelect
            id="statSelect"
            name="stats"
            aria-label={formatMeasureLabel(stat)}
            // Without a placeholder, the select would show its first option for an unknown measure
            // in the URL.
            placeholder={isLegacyMeasure(stat) ? undefined : formatMeasureLabel(stat)}
            options={LegacyStatsMeasure.map((value) => ({ value, label: statsMessages[value] }))}
            value={isLegacyMeasure(stat) ? stat : ''}
            onChange={(chosen) => setStat(chosen, province, null)}
          />
        </Selects>
      </Container>
    </Band>
  );
}
