/*
 * Asks for a date of birth through three selects and stores it as one `YYYY-MM-DD` string. The
 * month choices follow the chosen year, and the day choices follow year and month.
 */
import { DateOptionRange } from '@/inputs';
import { zeroPad } from '@/questionnaire/answers';
import type { Message } from '@/ui';
import { requiredIfOthersNotEmptyValidation } from '../formBuilder/formValidations';
import { formMessages } from '../formMessages/formMessages';
import {
  dayDependencyProps,
  formDayOptions,
  formMonthOptions,
  formYearOptions,
  monthDependencyProps,
} from './dateOptions';
import type { FormField } from './formField';

type BirthDateFieldValue = Partial<Record<'year' | 'month' | 'day', string | null>>;

const range = DateOptionRange.PAST_ONLY;
/**
 * These names double as the paths that the dependency rules read, so a question and the rules that
 * depend on it must share them.
 */
const [year, month, day] = ['birthDate.year', 'birthDate.month', 'birthDate.day'] as const;

const part = (name: string, label: Message, options: ReturnType<typeof formYearOptions>) => ({
  name,
  label,
  componentProps: { inputType: 'select', options, placeholder: label },
  layoutProps: { columnSpan: 2 },
  validations: [requiredIfOthersNotEmptyValidation],
});

export const buildBirthDateField = (): FormField<BirthDateFieldValue, string> => ({
  name: 'birthDate',
  label: 'Date of birth',
  subQuestions: [
    part(year, formMessages.year, formYearOptions(range)),
    {
      ...part(month, formMessages.month, formMonthOptions()),
      computeDependencyProps: monthDependencyProps(year, range),
    },
    {
      ...part(day, formMessages.day, formDayOptions()),
      computeDependencyProps: dayDependencyProps(year, month, range),
    },
  ],
  // Any missing part gives undefined, so year 1990 with month 3 alone stores no date. Padding
  // turns 1990, 3 and 5 into `1990-03-05`.
  fromFieldValue: (parts) =>
    parts?.year && parts.month && parts.day
      ? [parts.year, zeroPad(parts.month, 2), zeroPad(parts.day, 2)].join('-')
      : undefined,
  toFieldValue: (date) => {
    const parts = date?.split('-') ?? [];
    // A partial date such as `1990-02` splits into two parts and is shown as unanswered.
    return parts.length === 3 ? { year: parts[0], month: parts[1], day: parts[2] } : undefined;
  },
});
