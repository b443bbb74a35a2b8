/*
 * Provides the two selects with which a reader picks a location and a measure. Both are
 * controlled: the parent holds the value, and `onChange` reports a new one. A native select yields
 * plain strings, so each choice is matched against the known codes or measures before the parent
 * gets it. For the location, null is shown as the option 'VM', and a choice outside
 * `STATS_REGIONS` comes back as null.
 */
import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { LabelledField, largeTextOnPhone, NativeSelect } from '@/ui';
import type { RegionCode } from '@/vocabulary';
import { areaOptions, country, STATS_REGIONS } from '../figures/areas';
import { isMeasure, StatsMeasure } from '../figures/measures';
import { statsMessages } from '../figures/statsMessages';

/**
 * The given width applies from the `md` breakpoint up; below it the column takes 75%. The rule for
 * large text stands last so that its 100% wins where both match.
 */
const Column = styled('div')<{ $width: string }>(({ theme, $width }) => ({
  width: $width,
  [theme.breakpoints.down('md')]: { width: '75%' },
  [largeTextOnPhone]: { width: '100%' },
}));

type FieldProps = ComponentProps<typeof NativeSelect> & {
  label: MessageDescriptor;
  width?: string;
};

/**
 * An undefined `width` also becomes 45%, so `LocationSelect` can pass its optional prop straight
 * on. `select` is spread last, so an `aria-labelledby` in it would replace the one from
 * `LabelledField`.
 */
const SelectField = ({ label, width = '45%', ...select }: FieldProps) => (
  <Column $width={width}>
    <LabelledField label={label}>
      {({ ariaLabelledby }) => <NativeSelect aria-labelledby={ariaLabelledby} {...select} />}
    </LabelledField>
  </Column>
);

type Props<Value> = { value: Value; onChange: (value: Value) => void; width?: string };

/** The value null stands for the whole country. */
export const LocationSelect = ({ value, onChange, width }: Props<RegionCode | null>) => (
  <SelectField
    label={statsMessages.location}
    width={width}
    options={areaOptions(STATS_REGIONS)}
    value={value ?? country.code}
    onChange={(chosen) => onChange(STATS_REGIONS.find((code) => code === chosen) ?? null)}
  />
);

/**
 * `isMeasure` narrows the string to a `StatsMeasure`; for any other string `onChange` is not
 * called.
 */
export const MeasureSelect = ({ value, onChange }: Props<StatsMeasure>) => (
  <SelectField
    label={statsMessages.measureType}
    options={StatsMeasure.map((measure) => ({ value: measure, label: statsMessages[measure] }))}
    value={value}
    onChange={(chosen) => isMeasure(chosen) && onChange(chosen)}
  />
);
