import type { ComponentProps } from 'react';
import { RadioButtonGroup } from '@/ui';
import type { InputOption, InputProps } from '../inputProps';

type Group = ComponentProps<typeof RadioButtonGroup<CodedOption>>;
type CodedOption = InputOption & { code: string };

type Props = Pick<InputProps, 'labelId' | 'errorsId' | 'disabled' | 'confirmationRequired'> &
  Pick<Group, 'value' | 'onChange' | 'layout' | 'renderOptionsIconMap'> & {
    options?: readonly InputOption[];
  };

/** Hands the kit's radio buttons what they know of all that an input is given. */
export function RadioInput(props: Props) {
  // An option may have nothing but its words.
  const options = props.options?.map(({ code, ...option }) => ({
    ...option,
    code: code ?? option.display ?? '',
  }));
  return (
    <RadioButtonGroup
      // In hundreds of groups Chromium takes long to tell which radio buttons of a form belong together.
      form=""
      labelId={props.labelId}
      aria-describedby={props.errorsId}
      disabled={props.disabled}
      confirmationRequired={props.confirmationRequired}
      layout={props.layout}
      renderOptionsIconMap={props.renderOptionsIconMap}
      options={options}
      value={props.value}
      onChange={props.onChange}
    />
  );
}
