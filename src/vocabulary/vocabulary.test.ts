/*
 * Checks the region tables, the language lookups and the choice of a configuration rule through
 * the vocabulary's index. Several totals are written as numbers, so adding a region or a language
 * means changing them here too. The shared `rules` begin with the least specific one, so taking
 * the first rule that fits would fail the cases that expect another.
 */
import { expect, test } from 'vitest';
import {
  healthRegions,
  Languages,
  Locale,
  matchOmvConfigRules,
  Region,
  regionNames,
  regionSymbols,
  regions,
  sortOmvConfigRules,
} from '.';
import { regionTexts } from './catalogues/regionTexts';

/**
 * The spaces keep the end of one code and the start of the next from reading as a third when the
 * string is searched.
 */
const unitedStates =
  'AL AK AZ AR CA CO CT DE FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY';

test('region codes and message ids are unique, and no region has the code of a US state', () => {
  const letters = regions.map(({ code }) => code.replace('VM-', ''));
  // A set drops repeats, so among thirteen regions a shared code would leave fewer than 13.
  expect(new Set(letters).size).toBe(13);
  expect(letters.filter((code) => unitedStates.includes(code))).toEqual([]);

  // The lists of all regions are joined first, so an id used in two regions counts as a repeat as
  // well.
  const ids = Object.values(healthRegions).flatMap((parts) => parts.map(({ id }) => id));
  expect(new Set(ids).size).toBe(92);
  const texts = regionTexts().map(({ id }) => id);
  expect(new Set(texts).size).toBe(texts.length);
});

test('regionNames has the name and the abbreviation of a region under its code', () => {
  expect(Object.entries(Region).slice(0, 1)).toEqual([['VM', 'Velmora']]);
  expect(Region['VM-EV']).toBe('Estrevale');
  // Thirteen regions with two keys each make 26, and the three entries of `otherNames` bring the
  // total to 29.
  expect(Object.keys(regionNames)).toHaveLength(29);
  // The small "e" comes from the special case in `nameWord`; the general rule would give
  // 'Estrevale'.
  expect(regionNames['VM-EV'].id).toBe('omv.components.provinceName.estreVale');
  expect(regionNames['VM-HD-abbr']).toEqual({
    id: 'omv.components.provinceAbbreviation.HaldenAndIsles',
    defaultMessage: 'H.I.',
  });
  // Aurelle, Brisemont and Montverre have a `symbol`. The other regions get no key at all, not a
  // key with undefined.
  expect(Object.keys(regionSymbols)).toHaveLength(3);
});

test('languages are found by their exact codes', () => {
  expect(Languages.all()).toHaveLength(20);
  expect(Languages.all(true).at(-1)?.value).toBe('ewo');
  expect(
    Languages.all()
      .filter(({ value }) => Languages.isRtl(value))
      .map(({ value }) => value),
  ).toEqual(['ar', 'fa']);
  // The expected text ends in an invisible left-to-right mark, without which the comparison fails.
  expect(Languages.getEndonym('ti')).toBe('ትግርኛ\u200e');
  // An unknown code comes back as its own label or endonym, but `isRtl` gives undefined and not
  // false. 'EN' counts as unknown because the case matters.
  expect([Languages.getLabel('EN'), Languages.getEndonym('xx'), Languages.isRtl('xx')]).toEqual([
    'EN',
    'xx',
    undefined,
  ]);
  expect(Locale['zh-TW']).toBe('Chinese (Traditional)');
});

/**
 * Two rules have the same match, and the case for English expects the earlier of them. The null
 * locale in 'region' does not keep it from fitting criteria without a locale.
 */
const rules = [
  { name: 'fallback', match: {} },
  { name: 'province', match: { brand: 'EV' } },
  { name: 'province again', match: { brand: 'EV' } },
  { name: 'province in French', match: { brand: 'EV', locale: 'fr' } },
  { name: 'region', match: { region: 'VM-EV', brand: 'VELMORA', locale: null } },
];

// In the first case the fallback and the three province rules all fit, and the one with two
// conditions wins.
test.each([
  [{ brand: 'EV', locale: 'fr' }, 'province in French'],
  [{ brand: 'EV', locale: 'en' }, 'province'],
  [{ brand: 'VELMORA', region: 'VM-EV' }, 'region'],
  [{ brand: 'VELMORA' }, 'fallback'],
])('matchOmvConfigRules for %j returns the rule "%s"', (criteria, name) => {
  expect(matchOmvConfigRules({ config: { rules } }, criteria)?.name).toBe(name);
});

test('matchOmvConfigRules treats an empty string in a rule as a match for every value', () => {
  const open = { match: { brand: '' } };
  // `toBe` compares identity, so sorting and matching must hand back the caller's own rule object
  // and not a copy.
  expect(sortOmvConfigRules([{ match: {} }, {}, open])?.[0]).toBe(open);
  expect(matchOmvConfigRules({ config: { rules: [{}, open] } }, { brand: 'EV' })).toBe(open);
  expect(matchOmvConfigRules(undefined, {})).toBeUndefined();
});
