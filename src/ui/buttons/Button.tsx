import { styled, type Theme } from '@mui/material/styles';
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { useDirection } from '../theme/useDirection';
import { baseButtonStyles } from './baseButtonStyles';
import { KitLink } from './KitLink';

const { PrimaryButtonStyle, SecondaryButtonStyle, ButtonIcon, ButtonText } = baseButtonStyles;

// The row runs from left to right in every language; the icons change places instead.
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
  /** The button is then a link, unless it is disabled. */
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
