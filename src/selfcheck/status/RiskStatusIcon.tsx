import { styled, useTheme } from '@mui/material/styles';
import { IconLayers } from '@/shell/widgets';
import { glyphs, InheritColourIcon } from '@/ui';

const Layers = styled('span')({ flexShrink: 0, lineHeight: 1 });

const signs = { unknown: glyphs.question, red: glyphs.houseUser, green: glyphs.walking };

type Props = {
  /** Font size in em. */
  fontIconSize?: number;
  isExpired?: boolean;
  /** True for red, false for green, undefined for unknown. */
  status?: boolean;
  /** Accessible name. Needed where no text beside the icon names the status. */
  title?: string;
};

/** Each status has its own glyph, for people who can't tell the colours apart. */
export function RiskStatusIcon({ fontIconSize = 3, isExpired = false, status, title }: Props) {
  const theme = useTheme();
  const { riskStatus } = theme.palette;
  const known = status ? 'red' : 'green';
  const look = status === undefined ? 'unknown' : known;
  const isMuted = isExpired || look === 'unknown';

  return (
    <Layers
      style={{ fontSize: `${fontIconSize}em` }}
      {...(title ? { role: 'img', 'aria-label': title } : { 'aria-hidden': true })}
    >
      <IconLayers>
        <InheritColourIcon
          icon={glyphs.circle}
          style={{ color: riskStatus[isMuted ? 'unknown' : look] }}
        />
        <InheritColourIcon
          icon={signs[look]}
          style={{
            color: isMuted ? riskStatus.expired : theme['default-white-background-colour'],
            fontSize: '0.5em',
          }}
        />
      </IconLayers>
    </Layers>
  );
}
