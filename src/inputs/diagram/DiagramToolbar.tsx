/*
 * Shows the row of buttons above the diagram and reports each press by the id of its tool. It
 * holds no state: the parent decides whether a press selects a tool or changes the marks, and
 * passes the selected tool back in.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import {
  appCommonMessages,
  chosenInForcedColours,
  focusRing,
  glyphs,
  InheritColourIcon,
  inForcedColours,
} from '@/ui';
import { diagramMessages } from './diagramMessages';

/**
 * `as const` keeps the ids as literal types, from which `DiagramTool` is derived. The order here
 * is the order of the buttons.
 */
const diagramTools = [
  { id: 'mark', icon: glyphs.mapMarker, caption: diagramMessages.mark },
  { id: 'remove', icon: glyphs.mapMarkerSlash, caption: diagramMessages.remove },
  { id: 'undo', icon: glyphs.turnBack, caption: diagramMessages.undo },
  { id: 'clear', icon: glyphs.wand, caption: appCommonMessages.clear },
] as const;

/**
 * A new id also needs a case in `DiagramInput`. There, anything except undo and clear becomes the
 * selected tool, and any selected tool except mark removes marks.
 */
export type DiagramTool = (typeof diagramTools)[number]['id'];

const Bar = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 5,
  height: 70,
  backgroundColor: theme['default-general-background-colour'],
  boxShadow: `0 0 10px ${theme['default-shadow-colour']}`,
}));

/**
 * Undo and clear have no pressed state, so they are highlighted only while held down. `:enabled`
 * keeps a disabled button from lighting up.
 */
const ToolButton = styled('button')(({ theme }) => ({
  padding: 0,
  border: 0,
  background: 'none',
  color: theme.palette.text.primary,
  font: 'inherit',
  fontSize: '0.625rem',
  cursor: 'pointer',
  '& > span': {
    display: 'grid',
    placeItems: 'center',
    width: 58,
    height: 38,
    marginBottom: 2,
    borderRadius: 2,
    backgroundColor: theme['default-secondary-background-colour'],
    fontSize: '1.25rem',
  },
  '&[aria-pressed=true] > span, &:enabled:active > span': {
    backgroundColor: theme['button-group-selected-text-colour'],
    color: theme['button-primary-text-colour'],
    ...chosenInForcedColours,
  },
  '&:focus-visible': focusRing(theme),
  '&:disabled': { opacity: 0.5, cursor: 'not-allowed', [inForcedColours]: { opacity: 1 } },
}));

type Props = {
  selectedTool: DiagramTool;
  disabled?: boolean;
  onPress: (tool: DiagramTool) => void;
};

/**
 * Only mark and remove stay selected. The other two get `undefined`, for which React leaves out
 * `aria-pressed`, so screen readers do not announce them as toggles.
 */
export const DiagramToolbar = ({ selectedTool, disabled, onPress }: Props) => (
  <Bar>
    {diagramTools.map(({ id, icon, caption }) => (
      <ToolButton
        key={id}
        type="button"
        aria-pressed={id === 'mark' || id === 'remove' ? id === selectedTool : undefined}
        disabled={disabled}
        onClick={() => onPress(id)}
      >
        <span>
          <InheritColourIcon icon={icon} />
        </span>
        <FormattedMessage {...caption} />
      </ToolButton>
    ))}
  </Bar>
);
