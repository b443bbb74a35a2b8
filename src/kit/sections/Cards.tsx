/*
 * Shows a navigation bar, a set of tabs, list cards and formatted times with fixed sample content.
 * The section keeps no state of its own, so the selected tab is left to `TabProvider`. The
 * examples are written out in full rather than built from data, and the texts are plain English
 * whatever language the page is set to.
 */
import Stack from '@mui/material/Stack';
import {
  BodyText,
  DateTimeText,
  glyphs,
  Heading2,
  Heading3,
  IconButton,
  ListCard,
  NavBar,
  TabProvider,
} from '@/ui';

/**
 * Panels are tied to tabs by number, counted from 0 in the order of the tabs: `Testing` is the
 * second tab, so its text is in the panel with `index={1}`. Moving or adding a tab means
 * renumbering the panels.
 */
export default function Cards() {
  // The explicit `list` and `listitem` roles belong together, since a stack renders plain `div`
  // elements that carry no list meaning. In the first card the archive button is a sibling of the
  // link wrapper, because HTML does not allow a button inside a link. The second card has no such
  // button and says so with `noButton`.
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Cards, tabs and the bar above them" />
      <NavBar>
        <NavBar.LeftNav>
          <IconButton.Primary aria-label="Menu">
            <IconButton.PrimaryIcon icon={glyphs.bars} />
          </IconButton.Primary>
        </NavBar.LeftNav>
        <NavBar.CenterNav>Solvane</NavBar.CenterNav>
        <NavBar.RightNav>
          <IconButton.Primary aria-label="Search">
            <IconButton.PrimaryIcon icon={glyphs.search} />
          </IconButton.Primary>
        </NavBar.RightNav>
      </NavBar>

      <Heading3 text="TabProvider" />
      <TabProvider>
        <TabProvider.List aria-label="Questions and answers">
          <TabProvider.Tab text="Vaccines" />
          <TabProvider.Tab text="Testing" />
          <TabProvider.Tab text="Travel and quarantine" />
        </TabProvider.List>
        <TabProvider.Panel index={0}>
          <BodyText text="Everybody over twelve can get a vaccine." />
        </TabProvider.Panel>
        <TabProvider.Panel index={1}>
          <BodyText text="Tests are free of charge." />
        </TabProvider.Panel>
        <TabProvider.Panel index={2}>
          <BodyText text="Read the rules of your region before you leave." />
        </TabProvider.Panel>
      </TabProvider>

      <Heading3 text="ListCard" />
      <Stack role="list" spacing={2}>
        <ListCard role="listitem">
          <ListCard.LinkWrapper to="/updates/1">
            <ListCard.Content>
              <ListCard.Title text="New vaccine clinics open on Saturday" />
              <ListCard.Description text="No appointment needed for people over 12." />
              <ListCard.Footer>
                <ListCard.FooterItem text="Estrevale Health" />
                <ListCard.FooterItem text="Vaccines" />
              </ListCard.Footer>
            </ListCard.Content>
          </ListCard.LinkWrapper>
          <ListCard.Button aria-label="Archive">
            <ListCard.Icon icon={glyphs.times} />
          </ListCard.Button>
        </ListCard>
        <ListCard role="listitem">
          <ListCard.LinkWrapper to="/updates/2" noButton>
            <ListCard.Content>
              <ListCard.Title regular text="One that has been read" />
            </ListCard.Content>
          </ListCard.LinkWrapper>
        </ListCard>
      </Stack>

      <Heading3 text="DateTimeText" />
      <BodyText
        text={
          <>
            <DateTimeText time="2021-03-05T14:07:00" /> / <DateTimeText.Date time="2021-03-05" /> /{' '}
            <DateTimeText.Time time="2021-03-05T14:07:00" />
          </>
        }
      />
    </Stack>
  );
}
