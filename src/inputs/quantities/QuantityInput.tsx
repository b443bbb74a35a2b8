import type { ComponentProps } from 'react';
import type { QuantityAnswer } from '@/questionnaire/answers';
import { leaveOnEnter } from '../basics/leaveOnEnter';
import { NumericUnitInput } from './NumericUnitInput';

type Props = Omit<ComponentProps<typeof NumericUnitInput>, 'value' | 'onChange'> & {
  value?: QuantityAnswer | null;
  onChange: (answer: QuantityAnswer | null) => void;
};

/** A number in the unit of its question. */
export function QuantityInput({ value: answer, onChange, ...field }: Props) {
  return (
    <NumericUnitInput
      {...field}
      value={answer?.value}
      // Without a number the answer is null, because a unit alone would count as an answer.
      onChange={(typed) =>
        onChange(typed === null ? null : { value: typed, unit: field.unit?.code })
      }
      onKeyDown={leaveOnEnter}
    />
  );
}
