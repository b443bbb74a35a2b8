/*
 * Renders the footer with the tabs of the main sections, either with text labels or, for an
 * upgraded app, with icons alone. A click goes through `open`, which logs the change and pushes
 * the section's route. The bar doesn't keep the selected tab itself: the screen that renders it
 * passes `value`.
 */
import BottomNavigation from '@mui/material/BottomNavigation';
import BottomNavigationAction from '@mui/material/BottomNavigationAction';
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { push, useAppDispatch, useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { InheritColourIcon, shareHeight } from '@/ui';
import { isSystemFontEnlarged } from '../branding';
import { BOTTOM_TAB_ROUTES, BottomTab } from './bottomTab';
import { sections } from './sections';
import { sharedTabBarHeight, tabBarHeight } from './tabBarHeight';

/**
 * The footer grows by the safe area at the bottom of the screen, which `Bar` fills with padding,
 * so that the tabs stay above it.
 */
const Footer = styled('footer')<{ $isUpgraded: boolean }>(({ theme, $isUpgraded }) => ({
  flexShrink: 0,
  boxSizing: 'border-box',
  height: `calc(${tabBarHeight($isUpgraded)}px + env(safe-area-inset-bottom))`,
  ...($isUpgraded
    ? { borderTop: `2px solid ${theme.palette.primary.main}` }
    : { backgroundColor: theme.palette.gray.lightest }),
}));

const Nav = styled('nav')({ height: '100%' });

const tabWidth = 168;

/**
 * The limit is 5 × 168 = 840 pixels; on a wider screen the auto margins centre the bar.
 */
const Bar = styled(BottomNavigation)({
  maxWidth: 5 * tabWidth,
  height: '100%',
  margin: '0 auto',
  paddingBottom: 'env(safe-area-inset-bottom)',
  boxSizing: 'border-box',
  backgroundColor: 'transparent',
});

const Tab = styled(BottomNavigationAction)({ maxWidth: tabWidth, padding: 0 });

const ClassicTab = styled(Tab)(({ theme: { palette } }) => ({
  minWidth: 65,
  color: palette.text.primary,
  '&.Mui-selected': { backgroundColor: palette.gray.light, color: palette.text.primary },
  '@media (max-width: 404px)': { minWidth: 63 },
  // On so narrow a screen the longest labels would touch those of the next tab.
  '@media (max-width: 359px)': { '& span': { letterSpacing: '-0.05em' } },
}));

/**
 * The separator is a `::before` of a tab that follows another, so the first tab has none. It is
 * placed relative to its tab and centred: the 22 pixels are half its height of 44.
 */
const UpgradedTab = styled(Tab)(({ theme }) => {
  const { gray, primary } = theme.palette;
  // Shared by hover, focus and press. Hover is limited to devices that support it, because touch
  // screens may keep that style after a tap.
  const pressed = { backgroundColor: gray.mediumDark, color: primary.contrastText };
  return {
    position: 'relative',
    minWidth: 63,
    color: primary.main,
    '&.Mui-selected': { backgroundColor: primary.main, color: primary.contrastText, outline: 0 },
    '& + &::before': {
      content: '""',
      position: 'absolute',
      insetInlineStart: 0,
      top: 'calc(50% - 22px)',
      width: 1,
      height: 44,
      backgroundColor: gray.medium,
    },
    '@media (hover: hover)': { '&:hover': pressed },
    '&.Mui-focusVisible, &:active': {
      ...pressed,
      margin: 3,
      outline: `1px solid ${theme['button-boolean-focus']}`,
      outlineOffset: 1,
    },
  };
});

/**
 * Cuts off a label wider than 65 pixels with an ellipsis, for an enlarged system font.
 */
const OneLine = styled('span')({
  display: 'block',
  width: 65,
  overflow: 'hidden',
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
});

/**
 * React calls a ref callback again whenever the function changes, so this one lives outside the
 * component, where it stays the same between renders.
 */
const measure = (footer: HTMLElement | null) =>
  footer ? shareHeight(footer, sharedTabBarHeight) : undefined;

/**
 * Relies on `BottomTab` declaring its keys in the order of their numbers, from 0 without gaps: 1
 * gives 'Stats', the key at index 1.
 */
const nameOf = (tab: BottomTab) => Object.keys(BottomTab)[tab];

/** Links to the main sections. `value` is the selected tab. */
export function TabBar({ value }: { value: BottomTab }) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const isUpgraded = useAppSelector(selectAppUpgrade);
  const SectionTab = isUpgraded ? UpgradedTab : ClassicTab;
  const Label = isSystemFontEnlarged() ? OneLine : 'span';

  function open(tab: BottomTab): void {
    // MUI reports clicks on the selected tab too; without this line they would be logged and add a
    // duplicate history entry.
    if (tab === value) return;
    logEvent(AnalyticsEventName.pageChanged, { to: nameOf(tab), from: nameOf(value) });
    dispatch(push(BOTTOM_TAB_ROUTES[tab]));
  }

  return (
    <Footer ref={measure} $isUpgraded={isUpgraded}>
      <Nav>
        <Bar
          role="tablist"
          value={value}
          showLabels={!isUpgraded}
          onChange={(_event, tab) => open(tab)}
        >
          {sections.map(({ value: tab, label, icon, selectedIcon }) => (
            <SectionTab
              key={tab}
              role="tab"
              aria-selected={tab === value}
              aria-label={isUpgraded ? formatMessage(label) : undefined}
              value={tab}
              label={isUpgraded ? undefined : <Label>{formatMessage(label)}</Label>}
              icon={<InheritColourIcon icon={tab === value ? selectedIcon : icon} size="lg" />}
            />
          ))}
        </Bar>
      </Nav>
    </Footer>
  );
}
