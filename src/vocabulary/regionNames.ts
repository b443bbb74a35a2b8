import { defineMessages, type MessageDescriptor } from 'react-intl';
import { type RegionCode, regions } from './regions';
import { abbreviationText, nameText, type RegionText, symbolText } from './regionText';

const otherNames = defineMessages({
  'VM-EVCode': { id: 'omv.components.provinceName.EV', defaultMessage: 'EV' },
  VMCode: { id: 'omv.components.provinceName.Velmora', defaultMessage: 'Velmora' },
  Repatriated: {
    id: 'omv.components.provinceName.Repatriated',
    defaultMessage: 'Repatriated Travellers',
  },
});

const descriptor = ({ id, en }: RegionText): MessageDescriptor => ({ id, defaultMessage: en });

const namesByCode = Object.fromEntries(
  regions.flatMap((region) => [
    [region.code, descriptor(nameText(region))],
    [`${region.code}-abbr`, descriptor(abbreviationText(region))],
  ]),
) as Record<RegionCode | `${RegionCode}-abbr`, MessageDescriptor>;

/**
 * Names by region code. An abbreviation has the region's code with "-abbr" as its key, and the
 * country has the key "VMCode".
 */
export const regionNames: Readonly<
  typeof namesByCode & typeof otherNames & Record<string, MessageDescriptor>
> = { ...namesByCode, ...otherNames };

/** Alternative texts for the logos of the regions' governments, by region code. */
export const regionSymbols: Readonly<Record<string, MessageDescriptor>> = Object.fromEntries(
  regions.flatMap((region) => {
    const text = symbolText(region);
    return text ? [[region.code, descriptor(text)]] : [];
  }),
);
