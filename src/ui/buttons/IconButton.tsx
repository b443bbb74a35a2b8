/*
 * Renders round icon buttons in two colour kinds, with an optional badge. `KindOfIconButton`
 * decides between a button and a link and whether the badge shows, while the styled elements draw
 * the result. The badge sits inside the button and follows its hover and focus states.
 */
import { styled } from '@mui/material/styles';
import type { MouseEventHandler, ReactNode } from 'react';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { focusRing } from '../theme/focusRing';
import { markInForcedColours } from '../theme/forcedColours';
import { onHover } from '../theme/onHover';
import { KitLink } from './KitLink';

type Kind = 'primary' | 'secondary';

/**
 * Shared by the button and its badge, so that their colours change in step.
 */
const changes = 'background-color 300ms ease, border-color 300ms ease, color 300ms ease';

/**
 * `position: relative` makes the button the frame in which the badge is placed. The doubled `&&`
 * gives the disabled colours a higher specificity than the hover colours, which would otherwise
 * compete with them.
 */
const RoundButton = styled('button')<{ $kind: Kind }>(({ theme, $kind }) => {
  const { main, contrastText } = theme.palette[$kind];
  const inverted = { backgroundColor: contrastText, color: main };
  return {
    position: 'relative',
    display: 'inline-flex',
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    boxSizing: 'border-box',
    minWidth: 48,
    minHeight: 48,
    // Room for the focus ring.
    margin: 3,
    padding: 0,
    border: 0,
    borderRadius: '50%',
    backgroundColor: main,
    color: contrastText,
    cursor: 'pointer',
    transition: changes,
    '&:focus-visible': focusRing(theme),
    [onHover]: { '&:hover': inverted, '&:focus-visible': inverted },
    '&&:disabled': {
      backgroundColor: theme.palette.grey[400],
      color: theme.palette.grey[700],
      cursor: 'not-allowed',
    },
  };
});

/**
 * The offset counts from both the top and the right edge, so the dot moves diagonally: an offset
 * of 4 puts it 18 px from each.
 */
const BadgeDot = styled('span')<{ $offset: number }>(({ theme: { palette }, $offset }) => {
  // Applied when the parent is hovered or focused. The selectors use `>`, so the dot must stay a
  // direct child of the button.
  const inverted = {
    borderColor: palette.primary.contrastText,
    backgroundColor: palette.warning.dark,
  };
  return {
    position: 'absolute',
    top: $offset + 14,
    right: $offset + 14,
    width: '0.5em',
    height: '0.5em',
    border: `1px solid ${palette.primary.main}`,
    borderRadius: '50%',
    backgroundColor: palette.warning.main,
    transition: changes,
    [onHover]: { ':hover > &': inverted, ':focus-visible > &': inverted },
    ...markInForcedColours,
  };
});

const RoundIcon = styled(InheritColourIcon)({ fontSize: '1.125rem' });

type IconButtonProps = {
  children?: ReactNode;
  onClick?: MouseEventHandler;
  'aria-label'?: string;
  'data-qa-id'?: string;
  /** Renders the button as a link to this target, unless it is disabled. */
  to?: string;
  /**
   * Wins over `to`: a disabled link has no counterpart in HTML, so a disabled button is rendered
   * instead.
   */
  disabled?: boolean;
  type?: 'button' | 'submit' | 'reset';
  id?: string;
  badgeVisible?: boolean;
  /** Tooltip that explains the badge. Without it the badge is not rendered. */
  badgeLabel?: string;
  /** Distance in px by which the badge moves from the upper right corner towards the centre. */
  badgeOffset?: number;
};

function KindOfIconButton({ kind, ...props }: IconButtonProps & { kind: Kind }) {
  const { children, onClick, to, disabled, type = 'button', id, badgeOffset = 0 } = props;
  // Needs both the flag and a label that isn't empty. `false` and an empty string become
  // undefined, so that neither a `title` nor a dot is rendered.
  const badgeLabel = (props.badgeVisible && props.badgeLabel) || undefined;
  // `as` swaps the rendered element but keeps the styles of `RoundButton`, which reach `KitLink`
  // as a `className`. `type` and `disabled` are attributes of a button, so the link doesn't get
  // them.
  const element = to && !disabled ? { as: KitLink, to } : { type, disabled, id };
  return (
    <RoundButton
      {...element}
      $kind={kind}
      onClick={onClick}
      aria-label={props['aria-label']}
      data-qa-id={props['data-qa-id']}
      title={badgeLabel}
    >
      {children}
      {badgeLabel && <BadgeDot $offset={badgeOffset} />}
    </RoundButton>
  );
}

export const IconButton = {
  Primary: (props: IconButtonProps) => <KindOfIconButton {...props} kind="primary" />,
  Secondary: (props: IconButtonProps) => <KindOfIconButton {...props} kind="secondary" />,
  PrimaryIcon: RoundIcon,
  SecondaryIcon: RoundIcon,
};
