/*
 * Shows the frames that hold other content: banners, bars, coloured boxes, badges, list items,
 * cards, a panel with a table, and spinners. The content is fixed and the section has no state.
 * The pieces are mostly compound components, whose parts, such as `ListItem.Title`, are nested by
 * hand to show the intended structure.
 */
import Stack from '@mui/material/Stack';
import {
  BackButton,
  BodyText,
  Card,
  glyphs,
  Heading2,
  Heading3,
  HighlightBox,
  IconBadge,
  ListItem,
  PageBanner,
  Panel,
  Spinner,
  Table,
  TopBar,
} from '@/ui';

/**
 * The picture is an inline data URL, so it needs no file or request. The encoding is required: a
 * bare `#`, as in the colour `#70C2AD`, would start the URL's fragment and cut the image off
 * there.
 */
const portrait = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><rect width="10" height="10" fill="#70C2AD"/><circle cx="5" cy="4" r="2" fill="#fff"/><path d="M1 10a4 4 0 0 1 8 0z" fill="#fff"/></svg>')}`;

/**
 * The heading ids `kit-date`, `kit-result` and `kit-tests` must stay unique across the page,
 * because the cells below point to them through `headers`. Renaming one means changing its cell in
 * both rows, or screen readers lose the link between value and column.
 */
export default function Layout() {
  // `position="static"` keeps the bar in the normal flow, between the banner and the boxes,
  // instead of pinning it to the window. The badges mix the two styles: yellow, purple and red are
  // `inverted`, green and blue are not. The image in the list item has an empty `alt`, which marks
  // it as decoration, so a screen reader goes straight to the title.
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Frames" />
      <PageBanner>
        <Heading2 text="Self-check" />
        <BodyText text="Two minutes a day help you and your region." />
      </PageBanner>
      <TopBar position="static">
        <BackButton />
        <Heading3 text="TopBar" />
      </TopBar>
      <Heading3 text="HighlightBox" />
      <HighlightBox.Green>Green</HighlightBox.Green>
      <HighlightBox.Yellow>Yellow</HighlightBox.Yellow>
      <HighlightBox.Purple>Purple</HighlightBox.Purple>
      <HighlightBox.Red>Red</HighlightBox.Red>
      <HighlightBox.Blue>Blue</HighlightBox.Blue>
      <Heading3 text="IconBadge" />
      <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8 }}>
        <IconBadge.Green icon={glyphs.check} />
        <IconBadge.Yellow icon={glyphs.bell} inverted />
        <IconBadge.Purple icon={glyphs.syringe} inverted />
        <IconBadge.Red icon={glyphs.heart} inverted />
        <IconBadge.Blue icon={glyphs.syringe} />
      </div>
      <Heading3 text="ListItem" />
      <ListItem>
        <ListItem.LinkWrapper to="/updates/1">
          <ListItem.Image src={portrait} alt="" />
          <ListItem.Content>
            <ListItem.Title text="New vaccine clinics open on Saturday" />
            <ListItem.Description text="No appointment needed for people over 12." />
            <ListItem.Footer>
              <ListItem.FooterItem text="Estrevale Health" />
              <ListItem.FooterItem text="2 hours ago" />
              <ListItem.FooterItem text="Vaccines" />
            </ListItem.Footer>
          </ListItem.Content>
        </ListItem.LinkWrapper>
      </ListItem>
      <Card>
        <Card.Content>
          <Card.Title text="Harbour Clinic" />
          <Card.Description text="120 Harbour Street, 1.4 km away" />
        </Card.Content>
      </Card>
      <Panel>
        <Panel.Title text="Test results" subtitle="The last 14 days" />
        <Panel.Content>
          <Table fullWidth aria-label="Test results">
            <Table.Head>
              <Table.Row>
                <Table.HeadCell text="Date" id="kit-date" scope="col" />
                <Table.HeadCell text="Result" id="kit-result" scope="col" />
                <Table.HeadCell text="Tests" id="kit-tests" scope="col" />
              </Table.Row>
            </Table.Head>
            <Table.Body>
              <Table.Row>
                <Table.Cell text="March 5" headers="kit-date" />
                <Table.Cell text="Negative" headers="kit-result" />
                <Table.Cell text="1,204" headers="kit-tests" />
              </Table.Row>
              <Table.Row>
                <Table.Cell text="March 3" headers="kit-date" />
                <Table.Cell text="In progress" headers="kit-result" />
                <Table.Cell text="86" headers="kit-tests" />
              </Table.Row>
            </Table.Body>
          </Table>
        </Panel.Content>
      </Panel>
      <Heading3 text="Spinner" />
      <Spinner /> <Spinner extraSmall />
    </Stack>
  );
}
