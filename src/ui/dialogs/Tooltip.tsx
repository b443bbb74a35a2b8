import { styled } from '@mui/material/styles';
import MuiTooltip, { type TooltipProps } from '@mui/material/Tooltip';
import { type ReactNode, useState } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';

// Time in ms after which a tooltip opened by touch closes, unless a tap elsewhere closes it first.
const longestTouch = 60_000;

const Bubble = styled(({ className, ...tooltip }: TooltipProps) => (
  <MuiTooltip {...tooltip} classes={{ popper: className }} />
))(({ theme }) => ({
  '& .MuiTooltip-tooltip': {
    maxWidth: 'min(400px, calc(100vw - 2rem))',
    padding: theme.spacing(1.5, 2),
    border: `1px solid ${theme['tooltip-border-colour']}`,
    backgroundColor: theme['tooltip-background-colour'],
    color: theme['tooltip-text-colour'],
    boxShadow: '0 4px 20px 4px rgba(0,20,60,.1), 0 4px 80px -8px rgba(0,20,60,.2)',
    fontFamily: theme.typography.fontFamily,
    fontSize: '1rem',
    fontWeight: 400,
    lineHeight: 1.375,
  },
  '& .MuiTooltip-arrow': { color: theme['tooltip-border-colour'] },
}));

const Content = styled('div')({
  '& > p:first-of-type, & > ul:first-of-type, & > ol:first-of-type': { marginTop: 0 },
  '& > p:last-of-type, & > ul:last-of-type, & > ol:last-of-type': { marginBottom: 0 },
});

type Props = Pick<TooltipProps, 'children' | 'placement'> & {
  html?: TextOrMessage;
  /** Keeps the tooltip open while the pointer is over it. */
  interactive?: boolean;
  /** Keeps the tooltip open once it has been opened. */
  isOpen?: boolean;
  disabled?: boolean;
};

/** Shows a tooltip when its child element is hovered, tapped or focused. */
export function Tooltip(props: Props): ReactNode {
  const { html, children, placement, interactive, isOpen = false, disabled } = props;
  const [isShown, setIsShown] = useState(false);
  if (disabled) return children;
  return (
    <Bubble
      title={
        <Content>
          <KitText text={html} />
        </Content>
      }
      arrow
      describeChild
      placement={placement}
      disableInteractive={!interactive}
      open={isShown}
      onOpen={() => setIsShown(true)}
      onClose={() => setIsShown(isOpen)}
      enterTouchDelay={0}
      leaveTouchDelay={longestTouch}
      tabIndex={0}
      onClick={({ currentTarget }) => {
        setIsShown(true);
        // Focuses the element, so that a tap elsewhere blurs it and closes the tooltip.
        currentTarget.focus();
      }}
    >
      {children}
    </Bubble>
  );
}
