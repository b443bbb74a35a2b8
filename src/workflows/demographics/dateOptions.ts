/*
 * Turns the date lists from `@/inputs` into select options for the form, and supplies the rules
 * that rebuild the month and day lists from the other answers.
 */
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
    // Month codes start at 1 but the array from Luxon at 0, so code `02` takes index 1, which is
    // `févr.` in French.
    localLabel: ({ locale }) => Info.months('short', { locale })[Number(month.code) - 1],
  }));

/**
 * Month comes before year here, while `dayDependencyProps` takes the year path first.
 */
export const formDayOptions = (month?: Part, year?: Part, range?: string): FormOption[] =>
  dayOptions(month, year, range).map(toFormOption);

/** Updates a question's month options when the year at `yearPath` in the form changes. */
export function monthDependencyProps(yearPath: string, range?: string): DependencyRule {
  return (values, question) =>
    withOptions(question, formMonthOptions(readPath(values, yearPath), range));
}

/** Updates a question's day options when the year or the month in the form changes. */
export function dayDependencyProps(
  yearPath: string,
  monthPath: string,
  range?: string,
): DependencyRule {
  // The year matters as well as the month: on 10 March 2021, a past-only range offers ten days for
  // that month.
  return (values, question) => {
    const [year, month] = [readPath(values, yearPath), readPath(values, monthPath)];
    return withOptions(question, formDayOptions(month, year, range));
  };
}
