/*
 * Shows an icon in a circle 85px wide, in a colour taken from the theme: either a large coloured
 * icon without a background, or, if inverted, a smaller white icon on a filled disc.
 */
import { styled, type Theme } from '@mui/material/styles';
import type { Glyph } from '../icons/glyph';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { transientProps } from '../theme/transientProps';

type BadgeProps = { icon: Glyph; inverted?: boolean };

const Circle = styled('div')({
  display: 'flex',
  flexShrink: 0,
  alignItems: 'center',
  justifyContent: 'center',
  width: 85,
  height: 85,
  borderRadius: '50%',
});

/**
 * Call this at module level only. Each call creates a new component type, so a call during
 * rendering would make React remount the badge each time.
 */
function badge(colourOf: (theme: Theme) => string) {
  const Disc = styled(
    Circle,
    transientProps,
  )<{ $inverted: boolean }>(({ theme, $inverted }) =>
    $inverted
      ? { backgroundColor: colourOf(theme), color: theme.palette.common.white }
      : { color: colourOf(theme) },
  );
  return ({ icon, inverted = false }: BadgeProps) => (
    <Disc $inverted={inverted}>
      <InheritColourIcon icon={icon} size={inverted ? '2x' : '4x'} />
    </Disc>
  );
}

export const IconBadge = {
  Green: badge(({ palette }) => palette.success.main),
  Yellow: badge(({ palette }) => palette.warning.dark),
  Purple: badge((theme) => theme.palette.common.purple ?? theme['icon-default-purple-colour']),
  Red: badge(({ palette }) => palette.error.main),
  Blue: badge(({ palette }) => palette.info.main),
};
