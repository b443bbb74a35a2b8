import { defineMessages, type MessageDescriptor } from 'react-intl';
import { regionNames, regions } from '@/vocabulary';
import { usStateMessages } from './usStateMessages';

/**
 * A region of an address or health card. `code` is in upper case. Tables such as `provinceOptions`
 * have the same code in lower case as the key.
 */
export type RegionOption = { code: string; message: MessageDescriptor };

const byCode = (options: RegionOption[]): Record<string, RegionOption> =>
  Object.fromEntries(options.map((option) => [option.code.toLowerCase(), option]));

const homeProvince = 'VM-EV';

/** The country's provinces and territories, with `homeProvince` first. */
export const provinceOptions = byCode(
  [
    ...regions.filter(({ code }) => code === homeProvince),
    ...regions.filter(({ code }) => code !== homeProvince),
  ].map(({ code }) => ({ code: code.replace('VM-', ''), message: regionNames[code] })),
);

export const usStateOptions = byCode(
  Object.entries(usStateMessages).map(([key, message]) => ({
    code: key === 'ORE' ? 'OR' : key,
    message,
  })),
);

const noneMessages = defineMessages({
  none: { id: 'app.components.formInputs.phn.none', defaultMessage: 'No Health Card Number' },
});

export const noneRegionOption = byCode([{ code: 'none', message: noneMessages.none }]);

export const provinceOptionsWithNone = [
  ...Object.values(noneRegionOption),
  ...Object.values(provinceOptions),
];
