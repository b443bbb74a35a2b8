/*
 * Offers yes and no as radio buttons, and translates between a boolean and the string codes that
 * `RadioInput` works with.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { appCommonMessages } from '@/ui';
import { RadioInput } from './RadioInput';

const answers = [
  { code: 'true', message: appCommonMessages.yes },
  { code: 'false', message: appCommonMessages.no },
];

type Props = Omit<ComponentProps<typeof RadioInput>, 'options' | 'value' | 'onChange'> & {
  /**
   * Undefined turns into the text "undefined", which matches neither code, so no button is checked
   * and an open question differs from "no".
   */
  value?: boolean;
  onChange: (value: boolean) => void;
};

export function BooleanInput({ value, onChange, ...radio }: Props) {
  const { formatMessage } = useIntl();
  const options = answers.map(({ code, message }) => ({ code, display: formatMessage(message) }));
  return (
    <RadioInput
      {...radio}
      options={options}
      value={options.find(({ code }) => code === String(value))}
      onChange={({ code }) => onChange(code === 'true')}
    />
  );
}
