/*
 * Connects the selects for the parts of a date to one composite value in the form. The options
 * depend on the time range and, for a month or a day, on the larger parts chosen so far. While the
 * date is untouched, today's parts can serve as defaults. When a select changes, parts that no
 * longer fit are cleared in the store first, and then the change handler of the composite field
 * runs.
 */
import { DateTime } from 'luxon';
import { useIntl } from 'react-intl';
import { formActions, joinPath, useFormScope, type Validators } from '@/core/forms';
import { type DatePartsAnswer, zeroPad } from '@/questionnaire/answers';
import type { CodeOption } from '@/questionnaire/model';
import type { InputProps } from '../inputProps';
import { useCompositeField } from '../questions/useCompositeField';
import { useDefaults } from '../questions/useDefaults';
import { useMemberValidators } from '../questions/useMemberValidators';
import { dayOptions, monthOptions, yearOptions } from './dateOptions';

export type DatePart = keyof DatePartsAnswer;

/**
 * Gives the form used in the option codes: 4 becomes "04", 2021 stays "2021", and an empty part
 * gives undefined, which matches no option.
 */
const codeOf = (part: DatePartsAnswer[DatePart]) => (part ? zeroPad(Number(part), 2) : undefined);

const offers = (options: readonly CodeOption[], part: DatePartsAnswer[DatePart]) =>
  options.some(({ code }) => code === codeOf(part));

/**
 * Binds a date with a separate select for each part. Returns a function that gives the props for
 * the `DatePartSelect` of one part.
 */
export function useDateParts(props: InputProps, parts: readonly DatePart[], typeRules: Validators) {
  const { timeRange, defaultDate, disabled, showValidation } = props;
  const { locale } = useIntl();
  const { store } = useFormScope();
  const { value, member } = useCompositeField<DatePartsAnswer | null>(props);
  const validatorsOf = useMemberValidators(props, typeRules);
  const date = value ?? {};
  const pathOf = (part: DatePart) => joinPath(member.resolvedModel, part);

  const optionsOf = (part: DatePart, { year, month }: DatePartsAnswer) => {
    if (part === 'year') return yearOptions(timeRange);
    return part === 'month'
      ? monthOptions(year, timeRange, locale)
      : dayOptions(month, year, timeRange);
  };

  const today = DateTime.now();
  // A part that the user has cleared is null.
  const isUntouched = parts.every((part) => date[part] === undefined);
  const defaults =
    defaultDate && isUntouched
      ? parts.filter((part) => offers(optionsOf(part, date), today[part]))
      : [];
  // Called on every render, with an empty object if there is no default, because React hooks must
  // run in the same order each time.
  useDefaults(props, Object.fromEntries(defaults.map((part) => [part, codeOf(today[part])])));

  /** Clears a month that the chosen year does not offer, then a day that its month lacks. */
  const dropUnoffered = (changed: DatePartsAnswer) => {
    // The month goes first because the day is checked against the copy in which the month may just
    // have been cleared. If February is dropped, day 5 stays, as a missing month counts as January
    // with 31 days.
    for (const part of ['month', 'day'] as const) {
      if (!changed[part] || offers(optionsOf(part, changed), changed[part])) continue;
      changed[part] = null;
      store.dispatch(formActions.change(pathOf(part), null));
    }
  };

  return (part: DatePart) => ({
    part,
    model: pathOf(part),
    code: codeOf(date[part]),
    options: optionsOf(part, date),
    validators: validatorsOf(part),
    disabled,
    showValidation,
    onChange: (code: unknown) => {
      // The check needs a copy with the new code, since date still holds the values of the last
      // render and must not be changed in place.
      dropUnoffered({ ...date, [part]: code });
      member.onChange();
    },
  });
}
