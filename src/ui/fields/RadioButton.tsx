import { styled } from '@mui/material/styles';
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { RadioIcon } from './RadioIcon';
import { radioColours } from './radioColours';

const widths = { 'one-column': '100%', 'two-column': '45%' };

type Layout = keyof typeof widths;

type BoxProps = {
  $variant?: string;
  $isChecked?: boolean;
  $awaitsConfirmation?: boolean;
  $layout?: Layout;
};

const Box = styled('label')<BoxProps>(
  ({ theme, $variant, $isChecked, $awaitsConfirmation, $layout }) => ({
    position: 'relative',
    display: 'inline-flex',
    alignItems: 'center',
    boxSizing: 'border-box',
    width: $layout && widths[$layout],
    minWidth: 76,
    minHeight: 44,
    marginInlineEnd: 5,
    marginBottom: 5,
    padding: 2,
    border: '1px solid',
    borderRadius: theme.staticButton ? 4 : 10,
    // Leaves the padding uncoloured, as a thin ring between the border and the background.
    backgroundClip: 'content-box',
    textAlign: 'center',
    cursor: 'pointer',
    // On a phone, three or more options fill the width of their rows, and four or more form two
    // columns.
    [theme.breakpoints.down('sm')]: !$layout && {
      'fieldset:has(> label:nth-of-type(3)) > &': { flexGrow: 1 },
      'fieldset:has(> label:nth-of-type(4)) > &': { minWidth: 'calc(50% - 5px)' },
    },
    '&.disabled': { opacity: 0.8, pointerEvents: 'none' },
    ...radioColours(theme, {
      variant: $variant,
      isChecked: $isChecked,
      awaitsConfirmation: $awaitsConfirmation,
    }),
  }),
);

const Input = styled('input')({
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'inherit',
});

const IconSpace = styled('span')({ display: 'inline-flex', flexShrink: 0, margin: '0 5px' });

const Text = styled('span')({ flexGrow: 1, margin: '0 5px', paddingInlineStart: 5 });

export type RadioButtonProps = ComponentPropsWithRef<'input'> & {
  labelText?: ReactNode;
  /** A severity such as "mild", whose colours in the theme the button uses. */
  variant?: string;
  /** Shows the checked option as unconfirmed until it is clicked again. */
  confirmationRequired?: boolean;
  customRadioIcon?: ReactNode;
  layout?: Layout;
};

/** A radio input that looks like a button. */
export function RadioButton(props: RadioButtonProps) {
  const { labelText, variant, confirmationRequired, customRadioIcon, layout, ...input } = props;
  return (
    <Box
      className={input.disabled ? 'disabled' : undefined}
      $variant={variant}
      $isChecked={input.checked}
      $awaitsConfirmation={confirmationRequired}
      $layout={layout}
    >
      <Input type="radio" {...input} />
      <IconSpace aria-hidden>{customRadioIcon ?? <RadioIcon checked={input.checked} />}</IconSpace>
      <Text>{labelText}</Text>
    </Box>
  );
}
