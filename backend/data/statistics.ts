import { type RegionCode, regions } from '../appConstants';
import { places } from './places';

const measures = ['cases', 'active', 'recovered', 'deaths', 'tested', 'avaccine'] as const;
type Figures = Partial<Record<(typeof measures)[number], number | null>>;
type Day = { date: string; statistics: Figures };

export type AreaStatistics = {
  regionId: string;
  regionName: string;
  statistics: Figures;
  timeSeries: Day[];
  lastUpdated: string;
};

const days = 400;
const dayInMs = 86_400_000;
const daysToRecover = 12;
const firstVaccineDay = 230;

const waves = [
  { peakDay: 62, spreadInDays: 20 },
  { peakDay: 222, spreadInDays: 30 },
  { peakDay: 352, spreadInDays: 25 },
];

type Course = {
  /** New cases a day per 100,000 people at the top of each wave. */
  peaks: number[];
  delayInDays: number;
  deathsPerCase: number;
  /** Reported figures by the index of the day. They replace the simulated ones. */
  reports?: Record<number, Figures>;
  omitsVaccines?: boolean;
};

// biome-ignore format: a table reads best with one row a line
const courses: Record<RegionCode, Course> = {
  'VM-EV': { peaks: [2, 11, 14], delayInDays: -6, deathsPerCase: 0.012 },
  'VM-BR': { peaks: [4, 31, 17], delayInDays: -14, deathsPerCase: 0.011 },
  'VM-LK': { peaks: [1, 9, 8], delayInDays: 9, deathsPerCase: 0.012, reports: { 300: { tested: null } } },
  'VM-AU': { peaks: [1, 27, 7], delayInDays: -22, deathsPerCase: 0.022, reports: { 310: { cases: -14 } } },
  'VM-GL': { peaks: [4, 14, 22], delayInDays: 8, deathsPerCase: 0.017 },
  'VM-MV': { peaks: [12, 23, 11], delayInDays: 0, deathsPerCase: 0.028 },
  'VM-DV': { peaks: [0.6, 2, 1.4], delayInDays: 16, deathsPerCase: 0.016 },
  'VM-CH': { peaks: [3.4, 0.8, 4.2], delayInDays: 20, deathsPerCase: 0.02 },
  'VM-MR': { peaks: [0.5, 0.4, 0.7], delayInDays: 4, deathsPerCase: 0 },
  'VM-HD': { peaks: [1.6, 0.2, 0.9], delayInDays: -18, deathsPerCase: 0.008 },
  'VM-LR': { peaks: [0.6, 1.6, 0.5], delayInDays: -10, deathsPerCase: 0.02 },
  'VM-FR': { peaks: [0.3, 0.7, 2], delayInDays: 24, deathsPerCase: 0.01 },
  'VM-PC': { peaks: [0, 16, 6], delayInDays: -28, deathsPerCase: 0.009, omitsVaccines: true },
};

const travellers: Course = {
  peaks: [20, 2, 0],
  delayInDays: -30,
  deathsPerCase: 0,
  omitsVaccines: true,
};

// From Sunday on: fewer people are tested at the weekend.
const weekdayShares = [0.93, 0.97, 1.02, 1.03, 1.04, 1.03, 0.98];

/** A pseudorandom number from 0 to 1, which is the same for a seed at every start. */
function noise(seed: number): number {
  const wave = Math.sin(seed * 12.9898) * 43_758.5453;
  return wave - Math.floor(wave);
}

const sum = (numbers: (number | null | undefined)[]) =>
  numbers.reduce<number>((total, number) => total + (number ?? 0), 0);

function casesPerPerson({ peaks, delayInDays }: Course, day: number): number {
  const rates = waves.map(({ peakDay, spreadInDays }, index) => {
    const distance = (day - delayInDays - peakDay) / spreadInDays;
    return (peaks[index] ?? 0) * (Math.exp(-(distance ** 2) / 2) + 0.015);
  });
  return sum(rates) / 100_000;
}

function simulate(course: Course, population: number, dates: Date[]): Day[] {
  const open: number[] = [];
  let seed = population;
  // Rounds up or down at random, so that a small region has a case now and then.
  const count = (expected: number) =>
    Math.floor(expected * (0.95 + 0.1 * noise(++seed)) + noise(++seed));

  return dates.map((date, day) => {
    const people = population * (weekdayShares[date.getUTCDay()] ?? 1);
    const report = course.reports?.[day];
    const cases = report?.cases ?? count(people * casesPerPerson(course, day));
    open.push(cases);
    const closed = open.length > daysToRecover ? (open.shift() ?? 0) : 0;
    const deaths = count(Math.max(0, closed) * course.deathsPerCase);
    const campaign = Math.max(0, day - firstVaccineDay) / (days - firstVaccineDay);
    const statistics = {
      cases,
      active: sum(open),
      recovered: closed - deaths,
      deaths,
      tested: count(people * (0.0002 + (0.0009 * day) / days) + Math.max(0, cases) * 7),
      ...(!course.omitsVaccines && {
        avaccine: count(people * 0.006 * Math.sin(campaign * 2) ** 2),
      }),
      ...report,
    };
    return { date: date.toISOString(), statistics };
  });
}

/**
 * Adds up each measure. A measure that is missing in all areas or days is missing in the sum too.
 */
const addFigures = (all: Figures[]): Figures =>
  Object.fromEntries(
    measures
      .filter((measure) => all.some((figures) => measure in figures))
      .map((measure) => [measure, sum(all.map((figures) => figures[measure]))]),
  );

function totalsOf(timeSeries: Day[]): Figures {
  const daily = timeSeries.map(({ statistics }) => statistics);
  return { ...addFigures(daily), active: daily.at(-1)?.active };
}

/**
 * The country, followed by its regions and the repatriated travellers. The country's figures are
 * the sum of all the others.
 */
export function statistics(): AreaStatistics[] {
  const today = Math.floor(Date.now() / dayInMs) * dayInMs;
  const dates = Array.from({ length: days }, (_, day) => new Date(today - (days - day) * dayInMs));
  const area = (regionId: string, regionName: string, timeSeries: Day[]) => ({
    regionId,
    regionName,
    statistics: totalsOf(timeSeries),
    timeSeries,
    lastUpdated: new Date(today).toISOString(),
  });

  const parts = [
    ...regions.map(({ code, name }) =>
      area(code, name.en, simulate(courses[code], places[code].population, dates)),
    ),
    area('Repatriated', 'Repatriated Travellers', simulate(travellers, 1200, dates)),
  ];
  const country = dates.map((date, day) => ({
    date: date.toISOString(),
    statistics: addFigures(parts.map(({ timeSeries }) => timeSeries[day]?.statistics ?? {})),
  }));
  return [area('Velmora', 'Velmora', country), ...parts];
}

/**
 * Splits the daily figures of an area into as many shares as `parts`, and returns the one at
 * `index`. The shares differ in size and add up to the area's figures.
 */
export function shareOf(area: AreaStatistics, index: number, parts: number) {
  const upTo = (value: number, part: number) => Math.round(value * (part / parts) ** 0.7);
  const timeSeries = area.timeSeries.map(({ date, statistics }) => ({
    date,
    statistics: Object.fromEntries(
      Object.entries(statistics).map(([measure, value]) => [
        measure,
        value && upTo(value, index + 1) - upTo(value, index),
      ]),
    ),
  }));
  return { ...area, statistics: totalsOf(timeSeries), timeSeries };
}
