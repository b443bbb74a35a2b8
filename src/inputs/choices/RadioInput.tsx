import type { ComponentProps } from 'react';
import { codeOfOption } from '@/questionnaire/model';
import { RadioButtonGroup } from '@/ui';
import type { InputOption, InputProps } from '../inputProps';

type Group = ComponentProps<typeof RadioButtonGroup<CodedOption>>;
type CodedOption = InputOption & { code: string };

type Props = Pick<InputProps, 'labelId' | 'errorsId' | 'disabled' | 'confirmationRequired'> &
  Pick<Group, 'value' | 'onChange' | 'layout' | 'renderOptionsIconMap'> & {
    options?: readonly InputOption[];
  };

const withCode = (option: InputOption): CodedOption => ({
  ...option,
  code: codeOfOption(option) ?? '',
});

/** Renders a `RadioButtonGroup` with only those props of an input that the group accepts. */
export function RadioInput(props: Props) {
  const options = props.options?.map(withCode);
  return (
    <RadioButtonGroup
      // Detaches the radio buttons from the form. With hundreds of groups in one form, Chromium is
      // slow to find the buttons of each group.
      form=""
      labelId={props.labelId}
      aria-describedby={props.errorsId}
      disabled={props.disabled}
      confirmationRequired={props.confirmationRequired}
      layout={props.layout}
      renderOptionsIconMap={props.renderOptionsIconMap}
      options={options}
      value={props.value && withCode(props.value)}
      onChange={props.onChange}
    />
  );
}
