import { styled, type Theme } from '@mui/material/styles';
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { useDirection } from '../theme/useDirection';
import { baseButtonStyles } from './baseButtonStyles';
import { KitLink } from './KitLink';

const { PrimaryButtonStyle, SecondaryButtonStyle, ButtonIcon, ButtonText } = baseButtonStyles;

// Lays out icons and label from left to right in all languages. `KindOfButton` swaps the two icons
// in right-to-left languages instead.
const fixedRow = ({ theme }: { theme: Theme }) => ({
  flexDirection: theme.direction === 'rtl' ? ('row-reverse' as const) : ('row' as const),
});

const looks = {
  primary: styled(PrimaryButtonStyle)(fixedRow),
  secondary: styled(SecondaryButtonStyle)(fixedRow),
};

type ButtonProps = Omit<ComponentPropsWithRef<'button'>, 'children'> & {
  text?: TextOrMessage;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  fullWidth?: boolean;
  centered?: boolean;
  /** Renders the button as a link to this target, unless it is disabled. */
  to?: string;
  /** History state that goes with `to`. */
  state?: unknown;
};

function KindOfButton({ kind, ...props }: ButtonProps & { kind: keyof typeof looks }) {
  const { text, startIcon, endIcon, fullWidth, centered, to, state, disabled, type, ...others } =
    props;
  const isRtl = useDirection() === 'rtl';
  const Look = looks[kind];
  const element =
    to && !disabled ? { as: KitLink, to, state } : { type: type ?? 'button', disabled };
  return (
    <Look {...others} {...element} $fullWidth={fullWidth} $centered={centered}>
      {isRtl ? endIcon : startIcon}
      <ButtonText>
        <KitText text={text} />
      </ButtonText>
      {isRtl ? startIcon : endIcon}
    </Look>
  );
}

export const Button = {
  Primary: (props: ButtonProps) => <KindOfButton {...props} kind="primary" />,
  Secondary: (props: ButtonProps) => <KindOfButton {...props} kind="secondary" />,
  Icon: ButtonIcon,
};
