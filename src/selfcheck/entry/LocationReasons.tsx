/*
 * Renders a list of icons and texts that say why sharing a location is useful. The caller's
 * `isShort` flag and the platform choose the texts, while the screen width and the system font
 * size decide how each row is laid out.
 */
import { styled } from '@mui/material/styles';
import { nativeBridge } from '@/core/native';
import { isSystemFontEnlarged } from '@/shell/branding';
import { useIsSmallScreen } from '@/shell/widgets';
import { glyphs, InheritColourIcon, KitText } from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';

const List = styled('ul')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(2),
  margin: theme.spacing(2, 0),
  padding: 0,
  listStyle: 'none',
}));

const Reason = styled('li')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(2),
  alignItems: 'center',
}));

const ReasonIcon = styled(InheritColourIcon)(({ theme }) => ({
  width: '1.5em',
  color: theme.palette.primary.main,
  fontSize: '1.5rem',
}));

/**
 * Shown whole and in this order when `isShort` is set; the platform makes no difference then.
 */
const provinceReasons = [
  { icon: glyphs.clinic, text: selfCheckMessages.informationUsageEV },
  { icon: glyphs.mapMarker, text: selfCheckMessages.optionalActionInformation },
  { icon: glyphs.cog, text: selfCheckMessages.howToUpdateEV },
];

const publicReason = { icon: glyphs.clinic, text: selfCheckMessages.howYouHelpInformation };
const alertsReason = { icon: glyphs.bell, text: selfCheckMessages.youCanReceiveAlerts };

function findReasons(isShort: boolean) {
  if (isShort) return provinceReasons;
  // Only the installed app receives alerts.
  return nativeBridge.isNative ? [publicReason, alertsReason] : [publicReason];
}

/** Lists the reasons for sharing one's location. */
export function LocationReasons({ isShort }: { isShort: boolean }) {
  const isSmallScreen = useIsSmallScreen();
  // Icon and text are stacked only if both conditions hold. A small screen with the normal font
  // size keeps them side by side, and so does a wide screen with enlarged text.
  const flexDirection = isSmallScreen && isSystemFontEnlarged() ? 'column' : 'row';
  return (
    <List>
      {findReasons(isShort).map(({ icon, text }) => (
        <Reason key={text.id} style={{ flexDirection }}>
          <ReasonIcon icon={icon} />
          <span>
            <KitText text={text} />
          </span>
        </Reason>
      ))}
    </List>
  );
}
