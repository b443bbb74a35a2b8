/*
 * Holds the translatable texts of the statistics screens, each with an id for looking up its
 * translation and an English default. Texts with placeholders are kept apart from plain ones, so
 * that `Values` can state what each needs, and both groups are merged into `statsMessages`.
 * Components pass a descriptor on as a label or cell text, or have it formatted with its values.
 * The keys `cases` to `avaccine` equal the entries of `StatsMeasure`, which lets other code write
 * `statsMessages[measure]`. Only `react-intl` is imported here, so `measures.ts` can import these
 * texts without a cycle.
 */
import { defineMessages, type MessageValue } from 'react-intl';

/**
 * Lists the placeholders of each message in `withValues`, under the same key. A name here must
 * match the name in braces in the default text and in its translations. If a value is missing when
 * a text is formatted, `react-intl` reports an error and falls back to the unformatted text.
 */
type Values = {
  /**
   * `statistic` lands in the middle of a sentence: 'deaths' gives 'Geographical map of deaths by
   * province/territory in Velmora'.
   */
  mapAltText: { statistic: string };
  chartAltText: { statistic: string };
  healthRegion: { name: string };
  /**
   * The limits are strings because a plain placeholder inserts its value without grouping digits
   * for the locale. Format them first: '1,000' and '4,999' give '1,000 to 4,999'.
   */
  range: { numberMin: string; numberMax: string };
  /**
   * The top range has no upper limit, so it needs its own text: '5,000' gives '5,000 and higher'.
   */
  rangeAndHigher: { numberMin: string };
  /**
   * Makes a full sentence, with the value before the name of the measure and a full stop at the
   * end: 'Estrevale: 1,200 Active cases.'
   */
  regionValue: { region: string; value: string; stats: string };
  /**
   * `day` must be a number, since `selectordinal` picks the ending from its plural category and
   * `#` prints it. In English, 1 gives '1st', 2 gives '2nd' and 23 gives '23rd', but 11 falls
   * under `other` and gives '11th'. `month` is inserted as it comes, so it has to be in the
   * reader's language already.
   */
  tooltipDate: { month: string; day: number };
  /**
   * Here the measure comes first, unlike in `regionValue`: 'Deaths: 12'.
   */
  tooltipValue: { stats: string; value: string };
  bannerLastUpdated: { time: MessageValue };
  /**
   * The default text uses only `stats`; formatting ignores the extra `region`. Both this message
   * and `statsInRegion` therefore accept the same values.
   */
  statsByProvince: { stats: MessageValue; region: MessageValue };
  /**
   * For the whole country, the `velmora` message suits `region`, since its translation can carry
   * the article that a sentence needs.
   */
  statsInRegion: { stats: MessageValue; region: MessageValue };
};

/**
 * The words around a placeholder belong to the message, so that a translation can reorder them.
 * Renaming a placeholder means changing `Values`, the callers and the translations together.
 */
const withValues = defineMessages<Values>({
  mapAltText: {
    id: 'omv.containers.stats.mapAltText',
    defaultMessage: 'Geographical map of {statistic} by province/territory in Velmora',
  },
  chartAltText: {
    id: 'omv.containers.stats.chartAltText',
    defaultMessage: 'Line chart of {statistic} by province/territory in Velmora',
  },
  healthRegion: {
    id: 'omv.containers.stats.healthRegion',
    defaultMessage: 'Health region: {name}',
  },
  range: {
    id: 'omv.containers.stats.range',
    defaultMessage: '{numberMin} to {numberMax}',
    description: 'shown in a map legend for the ranges',
  },
  rangeAndHigher: {
    id: 'omv.containers.stats.rangeAndHigher',
    defaultMessage: '{numberMin} and higher',
    description: 'shown in a map legend for the top range',
  },
  regionValue: {
    id: 'omv.containers.stats.regionValue',
    defaultMessage: '{region}: {value} {stats}.',
  },
  tooltipDate: {
    id: 'omv.containers.stats.tooltipDate',
    defaultMessage: '{month} {day, selectordinal, one {#st} two {#nd} few {#rd} other {#th}}',
  },
  tooltipValue: { id: 'omv.containers.stats.tooltipValue', defaultMessage: '{stats}: {value}' },
  bannerLastUpdated: {
    id: 'omv.containers.stats.bannerLastUpdated',
    defaultMessage: 'Last Updated {time}',
  },
  statsByProvince: {
    id: 'omv.containers.stats.statsByProvince',
    defaultMessage: '{stats} by province or territory',
    description: 'stats is the type of statistic',
  },
  statsInRegion: {
    id: 'omv.containers.stats.statsInRegion',
    defaultMessage: '{stats} in {region}',
    description:
      'stats is the type of statistic, region is either Velmora or the name of a province/territory',
  },
});

/**
 * These texts need no values, so they can be passed wherever a bare descriptor is expected, such
 * as `text` or `label`. An id does not always repeat its key: `legend` has the id ending in
 * `mapLegend`, so look up a translation by id, not by key. The space at the end of `table` is part
 * of the text and separates it from what follows. When adding a key, keep it different from those
 * in `withValues`, because the later spread in `statsMessages` would silently replace the plain
 * text.
 */
const plain = defineMessages({
  cases: { id: 'omv.containers.stats.cases', defaultMessage: 'Total cases' },
  active: { id: 'omv.containers.stats.active', defaultMessage: 'Active cases' },
  recovered: { id: 'omv.containers.stats.recovered', defaultMessage: 'Recovered' },
  deaths: { id: 'omv.containers.stats.deaths', defaultMessage: 'Deaths' },
  tested: { id: 'omv.containers.stats.tested', defaultMessage: 'Tests performed' },
  avaccine: { id: 'omv.containers.stats.avaccine', defaultMessage: 'Vaccines administered' },

  casesLegendDisplay: {
    id: 'omv.containers.stats.casesLegendDisplay',
    defaultMessage: 'Total cases of COVID-19',
  },
  activeLegendDisplay: {
    id: 'omv.containers.stats.activeLegendDisplay',
    defaultMessage: 'Active COVID-19 cases',
  },
  recoveredLegendDisplay: {
    id: 'omv.containers.stats.recoveredLegendDisplay',
    defaultMessage: 'Recovered COVID-19 cases',
  },
  deathsLegendDisplay: {
    id: 'omv.containers.stats.deathsLegendDisplay',
    defaultMessage: 'Deaths from COVID-19',
  },
  testedLegendDisplay: {
    id: 'omv.containers.stats.testedLegendDisplay',
    defaultMessage: 'COVID-19 tests performed',
  },
  avaccineLegendDisplay: {
    id: 'omv.containers.stats.vaccineLegendDisplay',
    defaultMessage: 'COVID-19 vaccines administered',
  },

  velmora: {
    id: 'omv.containers.stats.velmora',
    defaultMessage: 'Velmora',
    description: 'To be used in sentences about Velmora (including the article in French)',
  },
  mapTitle: {
    id: 'omv.containers.stats.mapTitle',
    defaultMessage: 'Map of COVID-19 statistics in Velmora by region.',
  },
  toggleLegend: { id: 'omv.containers.stats.toggleLegend', defaultMessage: 'Toggle legend' },
  legend: { id: 'omv.containers.stats.mapLegend', defaultMessage: 'Legend' },
  zoomIn: { id: 'omv.containers.stats.zoomIn', defaultMessage: 'Zoom in' },
  zoomOut: { id: 'omv.containers.stats.zoomOut', defaultMessage: 'Zoom out' },

  province: { id: 'omv.containers.stats.province', defaultMessage: 'Province or territory' },
  location: { id: 'omv.containers.stats.location', defaultMessage: 'Location' },
  measureType: { id: 'omv.containers.stats.measureType', defaultMessage: 'Measure type' },
  category: { id: 'omv.containers.stats.category', defaultMessage: 'Category' },
  total: { id: 'omv.containers.stats.total', defaultMessage: 'Cumulative total' },
  totalTitle: { id: 'omv.containers.stats.totalTitle', defaultMessage: 'Total' },
  change24H: { id: 'omv.containers.stats.change24H', defaultMessage: 'Daily change' },
  reportedDate: { id: 'omv.containers.stats.reportedDate', defaultMessage: 'Reported date' },
  table: { id: 'omv.containers.stats.table', defaultMessage: 'Table: ' },
  situationInNumbersTitle: {
    id: 'omv.containers.stats.situationInNumbersTitle',
    defaultMessage: 'Summary of all statistics and change since the last reported date for',
  },
  numberOfCases: { id: 'omv.containers.stats.numberOfCases', defaultMessage: 'Number of cases' },
  totalCaseCounts: {
    id: 'omv.containers.stats.totalCaseCounts',
    defaultMessage: 'Total case counts',
  },
  tableRowDeltaText: {
    id: 'omv.containers.stats.tableRowDeltaText',
    defaultMessage: 'since last reported date',
  },
  loadFailed: {
    id: 'omv.containers.stats.loadFailed',
    defaultMessage: 'These statistics could not be loaded. Check your connection and try again.',
  },

  rudir19Statistics: {
    id: 'omv.containers.stats.rudir19Statistics',
    defaultMessage: 'COVID-19 statistics',
  },
  rudir19StatHeaderDescription: {
    id: 'omv.containers.stats.rudir19StatHeaderDescription',
    defaultMessage:
      'This page is interactive. It displays national, provincial, and territorial COVID-19 data since April 12, 2020. Use the chart filters to explore the data.',
    description: 'Description for the header of Stats page in App',
  },
  rudir19StatHeaderDescriptionOld: {
    id: 'omv.containers.stats.rudir19StatHeaderDescriptionOld',
    defaultMessage: 'Here is the latest information on COVID-19 cases and testing in Estrevale.',
    description: 'Description for the header of non-detailed Stats page in App',
  },
  pageFilterDescription: {
    id: 'omv.containers.stats.pageFilterDescription',
    defaultMessage: 'This page is interactive. Which statistic are you interested in?',
  },
  situationInNumbers: {
    id: 'omv.containers.stats.situationInNumbers',
    defaultMessage: 'Situation in numbers',
  },
  numbersByLocation: {
    id: 'omv.containers.stats.numbersByLocation',
    defaultMessage: 'Numbers by location',
  },
  trendOverTime: { id: 'omv.containers.stats.trendOverTime', defaultMessage: 'Trend over time' },
  currentSituationAcrossVelmora: {
    id: 'omv.containers.stats.currentSituationAcrossVelmora',
    defaultMessage: 'Current situation across Velmora',
  },
  additionalStats: {
    id: 'omv.containers.stats.additionalStats',
    defaultMessage: 'Additional statistics',
  },
  totalCasesByProvinceOrTerritory: {
    id: 'omv.containers.stats.totalCasesByProvinceOrTerritory',
    defaultMessage: 'Total cases by province or territory',
  },
  activeCasesByProvinceOrTerritory: {
    id: 'omv.containers.stats.activeCasesByProvinceOrTerritory',
    defaultMessage: 'Active cases by province or territory',
  },
  recoveredByProvinceOrTerritory: {
    id: 'omv.containers.stats.recoveredByProvinceOrTerritory',
    defaultMessage: 'Recovered by province or territory',
  },
  deathsByProvinceOrTerritory: {
    id: 'omv.containers.stats.deathsByProvinceOrTerritory',
    defaultMessage: 'Deaths by province or territory',
  },
  testedByProvinceOrTerritory: {
    id: 'omv.containers.stats.testedByProvinceOrTerritory',
    defaultMessage: 'Tests performed by province or territory',
  },
  vaccinatedByProvinceOrTerritory: {
    id: 'omv.containers.stats.vaccinatedByProvinceOrTerritory',
    defaultMessage: 'Vaccines administered by province or territory',
  },

  disclaimer1: {
    id: 'omv.containers.stats.disclaimer1',
    defaultMessage: 'Note 1: Total cases includes publicly reported confirmed and probable cases.',
  },
  disclaimer2: {
    id: 'omv.containers.stats.disclaimer2',
    defaultMessage:
      'Note 2: Daily change reflects the net change between the current day and the previous reported day. Some provinces and territories do not report over the weekends.',
  },
  dataCitation: {
    id: 'omv.containers.stats.dataCitation',
    defaultMessage:
      'The information above comes from the Government of Velmora’s web page “COVID-19: Outbreak update”.',
  },
  dataCitation2: {
    id: 'omv.containers.stats.dataCitation2',
    defaultMessage:
      'Additional source: Aubrel M, Thornwick J, Okandi S. Open epidemiological data and a dashboard of the COVID-19 outbreak in Velmora. Velmora Journal of Public Health. May 2020; 41:118. https://doi.velmora.example/vjph.41.118',
  },
});

/** The titles that name a region are in `statsTitles`. */
export const statsMessages = { ...plain, ...withValues };
