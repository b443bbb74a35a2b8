import { type KeyboardEvent, type ReactNode, useId } from 'react';
import { RadioButton, type RadioButtonProps } from './RadioButton';
import { RadioButtonFieldset } from './RadioButtonFieldset';

type RadioOption = {
  code: string;
  display?: ReactNode;
  /** If `system` is a severity such as "mild", the option has the theme's colour for it. */
  system?: string;
};

type Props<Option extends RadioOption> = Omit<RadioButtonProps, 'value' | 'onChange'> & {
  options?: readonly Option[];
  value?: Option | null;
  onChange: (option: Option) => void;
  labelId?: string;
  /** Icons to show in place of the circle, by the option's code. */
  renderOptionsIconMap?: Readonly<Record<string, ReactNode>>;
};

export function RadioButtonGroup<Option extends RadioOption>(props: Props<Option>) {
  const { options = [], value, onChange, labelId, renderOptionsIconMap = {}, ...button } = props;
  const name = useId();
  return (
    <RadioButtonFieldset labelId={labelId}>
      {options.map((option) => {
        const report = () => onChange(option);
        return (
          <RadioButton
            key={option.code}
            {...button}
            id={`${name}_${option.code}`}
            name={name}
            variant={option.system}
            checked={value?.code === option.code}
            labelText={option.display}
            customRadioIcon={renderOptionsIconMap[option.code]}
            onChange={report}
            // Clicking the checked option fires no change event, but confirms the choice.
            onClick={button.confirmationRequired ? report : undefined}
            onKeyDown={({ key }: KeyboardEvent) => key === 'Enter' && report()}
          />
        );
      })}
    </RadioButtonFieldset>
  );
}
