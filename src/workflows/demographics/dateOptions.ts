import { Info } from 'luxon';
import { dayOptions, monthOptions, yearOptions } from '@/inputs';
import type { DependencyRule, FormOption } from '../formBuilder/formQuestion';
import { readPath, withOptions } from './dependentOptions';

type Offered = { code: string; display: string };
type Part = string | number | null;

const toFormOption = ({ code, display }: Offered): FormOption => ({ value: code, label: display });

export const formYearOptions = (range?: string): FormOption[] =>
  yearOptions(range).map(toFormOption);

export const formMonthOptions = (year?: Part, range?: string): FormOption[] =>
  monthOptions(year, range).map((month) => ({
    ...toFormOption(month),
    localLabel: ({ locale }) => Info.months('short', { locale })[Number(month.code) - 1],
  }));

export const formDayOptions = (month?: Part, year?: Part, range?: string): FormOption[] =>
  dayOptions(month, year, range).map(toFormOption);

/** Offers the months of the year that the form holds at the path. */
export function monthDependencyProps(yearPath: string, range?: string): DependencyRule {
  return (values, question) =>
    withOptions(question, formMonthOptions(readPath(values, yearPath), range));
}

/** Offers the days of the month that the form holds at the paths. */
export function dayDependencyProps(
  yearPath: string,
  monthPath: string,
  range?: string,
): DependencyRule {
  return (values, question) => {
    const [year, month] = [readPath(values, yearPath), readPath(values, monthPath)];
    return withOptions(question, formDayOptions(month, year, range));
  };
}
