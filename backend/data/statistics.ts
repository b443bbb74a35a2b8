import { regions } from '../appConstants';
import { places } from './places';

const measures = ['cases', 'active', 'recovered', 'deaths', 'tested', 'avaccine'] as const;
type Figures = Partial<Record<(typeof measures)[number], number | null>>;

export type AreaStatistics = {
  regionId: string;
  regionName: string;
  statistics: Figures;
  timeSeries: { date: string; statistics: Figures }[];
  lastUpdated: string;
};

const days = 120;
const dayInMs = 86_400_000;
const daysToRecover = 14;

/** New cases per 100,000 people: a slow wave, with fewer reports at the end of the week. */
function dailyRate(day: number, weekday: number): number {
  const wave = 9 + 6 * Math.sin((day / days) * 2 * Math.PI);
  return weekday === 0 || weekday === 6 ? wave * 0.6 : wave;
}

function areaStatistics(regionId: string, regionName: string, population: number): AreaStatistics {
  const today = Math.floor(Date.now() / dayInMs) * dayInMs;
  const dates = Array.from({ length: days }, (_, day) => new Date(today - (days - day) * dayInMs));
  const newCases = dates.map((date, day) =>
    Math.round((dailyRate(day, date.getUTCDay()) * population) / 100_000),
  );
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
  // What was counted before the series begins.
  const earlierCases = Math.round(population * 0.031);

  const timeSeries = dates.map((date, day) => {
    const cases = newCases[day] ?? 0;
    return {
      date: date.toISOString(),
      statistics: {
        cases,
        active: sum(newCases.slice(Math.max(0, day - daysToRecover + 1), day + 1)),
        recovered: newCases[day - daysToRecover] ?? 0,
        deaths: Math.round(cases * 0.008),
        tested: cases * 21,
        avaccine: Math.round(population * 0.0018),
      },
    };
  });
  const total = (measure: (typeof measures)[number]) =>
    sum(timeSeries.map(({ statistics }) => statistics[measure]));
  const active = timeSeries.at(-1)?.statistics.active ?? 0;
  const deaths = Math.round(earlierCases * 0.012) + total('deaths');
  const cases = earlierCases + total('cases');

  return {
    regionId,
    regionName,
    statistics: {
      cases,
      active,
      recovered: cases - active - deaths,
      deaths,
      tested: earlierCases * 25 + total('tested'),
      avaccine: Math.round(population * 0.9) + total('avaccine'),
    },
    timeSeries,
    lastUpdated: new Date(today).toISOString(),
  };
}

/** The whole country first, then its regions. */
export function statistics(): AreaStatistics[] {
  const population = Object.values(places).reduce((total, place) => total + place.population, 0);
  return [
    areaStatistics('Velmora', 'Velmora', population),
    ...regions.map(({ code, name }) => areaStatistics(code, name.en, places[code].population)),
  ];
}
