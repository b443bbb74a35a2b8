import { styled } from '@mui/material/styles';
import { createContext, use, useEffect, useId, useLayoutEffect, useRef } from 'react';
import { baseButtonStyles } from '../buttons/baseButtonStyles';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { usePrevious } from '../text/usePrevious';
import { onHover } from '../theme/onHover';
import { useTabDispatch, useTabState } from './tabState';

const Root = styled(baseButtonStyles.SecondaryButtonStyle)(({ theme: { palette, ...theme } }) => {
  const pointedAt = { backgroundColor: palette.grey[100], color: palette.secondary.contrastText };
  return {
    border: 0,
    borderRadius: 0,
    [onHover]: { '&:hover': pointedAt },
    '&:active': pointedAt,
    // An inset ring, since the scrolling tab list would clip a ring outside the tab.
    '&:focus-visible': {
      ...pointedAt,
      outlineOffset: -2,
      boxShadow: `inset 0 0 0 2px ${theme['button-boolean-focus']}`,
    },
  };
});

const Text = styled(baseButtonStyles.ButtonText)({
  '[aria-selected=true] > &': { fontWeight: 700 },
});

/** The index of a tab, which `TabList` provides. */
export const TabIndexContext = createContext(0);

type Props = {
  text?: TextOrMessage;
  /** Called whenever the tab becomes selected: by a click, by the keyboard or by the provider. */
  onClick?: () => void;
};

export function Tab({ text, onClick }: Props) {
  const index = use(TabIndexContext);
  const { selectedTab, shownTab, panelIds } = useTabState();
  const dispatch = useTabDispatch();
  const id = `tabs${useId()}`;
  const button = useRef<HTMLButtonElement>(null);

  useLayoutEffect(() => {
    dispatch({ type: 'setTabIds', payload: { index, id } });
    return () => dispatch({ type: 'setTabIds', payload: { index } });
  }, [dispatch, index, id]);

  const isChosen = useRef(false);
  const choose = () => {
    // `TabList` scrolls to the tab. The page must not move.
    button.current?.focus({ preventScroll: true });
    if (selectedTab === index) return;
    isChosen.current = true;
    dispatch({ type: 'setSelectedTab', payload: index });
    // Called here, not in the effect: the caller's new content must render together with the new
    // tab. With an empty panel in between, the page would become short and lose its place.
    onClick?.();
  };

  const previousTab = usePrevious(selectedTab);
  const wasJustSelected =
    selectedTab === index && previousTab !== undefined && previousTab !== selectedTab;
  useEffect(() => {
    if (wasJustSelected && !isChosen.current) onClick?.();
    isChosen.current = false;
  });

  const isShown = index === shownTab;
  return (
    <Root
      ref={button}
      type="button"
      role="tab"
      id={id}
      aria-selected={isShown}
      aria-controls={panelIds.get(index)}
      tabIndex={isShown ? 0 : -1}
      $centered
      onClick={choose}
    >
      <Text>
        <KitText text={text} />
      </Text>
    </Root>
  );
}
