/*
 * Lays out an alert, status chips, a paged table, list rows, cards, avatars and a drawer, with
 * their data in constants above the components. The same `sites` fill the table, the rows and the
 * cards, so a change there shows in all three. Site names are also React keys and must therefore
 * differ. Which row or card is active is fixed by its index, and the only state kept here is the
 * open flag in Shifts.
 */
import Stack from '@mui/material/Stack';
import { useState } from 'react';
import {
  ActionListItem,
  ActionMenu,
  actionIconColours,
  ColouredIconButton,
  DismissibleAlert,
  glyphs,
  Heading2,
  IconSvg,
  InheritColourIcon,
  kitAlertPieces,
  kitAvatarPieces,
  kitLinkStyles,
  kitListRowPieces,
  type PagedColumn,
  PagedTable,
  platformTheme,
  StatusChip,
} from '@/ui';

/**
 * The avatars come out of the alert bundle, while the avatar bundle holds pieces of lists, so look
 * here to see where a piece comes from.
 */
const { AvatarGroup, SizedAvatar, BoldParagraph } = kitAlertPieces;
const { BorderedList, IconBox, ChevronBox } = kitAvatarPieces;
const { BulletList, ButtonLink, EllipsisRow, TextLeftButton, UnderlinedRouterLink } = kitLinkStyles;
const { ListRow, RowLink, SelectableCard, CardBody, CardChip, RoundedDrawer } = kitListRowPieces;

/**
 * Each string is the status, the text and the React key of a chip at once, so none may occur
 * twice.
 */
const statuses = [
  'pending',
  'active',
  'success',
  'disabled',
  'archived',
  'error',
  'warning',
  'early-maternity',
];

/**
 * Three sites at a page size of 2 make two pages in the table; in this order, 'Head office' is
 * alone on the second.
 */
const sites = [
  { name: 'North pit', people: 212 },
  { name: 'Mill', people: 64 },
  { name: 'Head office', people: 35 },
];

/**
 * Reads nothing from the row it is drawn in, so the menu is the same for every site.
 */
const SiteActions = () => (
  <ActionMenu>
    <ActionListItem label="Edit the site" faIcon={glyphs.pencil} to="/kit.html" />
    <ActionListItem
      label="Close the site"
      faIcon={glyphs.trash}
      iconColor={actionIconColours.Red}
    />
  </ActionMenu>
);

/**
 * The row type is taken from `sites`, so renaming a field there breaks the accessors at compile
 * time. The actions column needs no accessor, because its cell uses no value.
 */
const columns: PagedColumn<(typeof sites)[number]>[] = [
  { id: 'name', Header: 'Site', accessor: ({ name }) => name },
  { id: 'people', Header: 'People', accessor: ({ people }) => people },
  { id: 'actions', Cell: SiteActions },
];

/**
 * Index 1 makes 'Mill' the active row. The name grows to fill the free space and so pushes the
 * chevron to the end of the row; its inline margin follows the writing direction.
 */
const Rows = () => (
  <BorderedList>
    {sites.map(({ name }, index) => (
      <ListRow key={name} divider active={index === 1}>
        <RowLink to="/kit.html">
          <IconBox>
            <IconSvg icon={glyphs.building} />
          </IconBox>
          <BoldParagraph sx={{ flexGrow: 1, marginInlineStart: 2 }}>{name}</BoldParagraph>
          <ChevronBox>
            <IconSvg icon={glyphs.chevronRight} />
          </ChevronBox>
        </RowLink>
      </ListRow>
    ))}
  </BorderedList>
);

/**
 * Here index 0 is active, not 1 as in Rows. The long text beside the chip gives EllipsisRow
 * something to shorten.
 */
const Cards = () => (
  <div>
    {sites.map(({ name, people }, index) => (
      <SelectableCard key={name} elevation={0} $asListItem $border $active={index === 0}>
        <CardBody>
          <EllipsisRow>
            <span>{name}: everybody who has worked here during the last fourteen days</span>
            <CardChip icon={<InheritColourIcon icon={glyphs.users} />} label={people} />
          </EllipsisRow>
        </CardBody>
      </SelectableCard>
    ))}
  </div>
);

/**
 * Keeps the open flag to itself, so that opening the drawer rerenders this component and not the
 * whole section.
 */
function Shifts() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ButtonLink onClick={() => setIsOpen(true)}>Show the shifts</ButtonLink>
      <RoundedDrawer
        anchor="bottom"
        open={isOpen}
        onClose={() => setIsOpen(false)}
        slotProps={{ paper: { 'aria-label': 'Shifts' } }}
      >
        <CardBody>
          <BulletList>
            <li>Day shift</li>
            <li>Night shift</li>
          </BulletList>
        </CardBody>
      </RoundedDrawer>
    </>
  );
}

/**
 * Shared by the two wrapping rows below. Without `as const`, 'row' would widen to a string, which
 * Stack's `direction` does not accept.
 */
const row = {
  direction: 'row',
  spacing: 1.5,
  useFlexGap: true,
  sx: { flexWrap: 'wrap', alignItems: 'center' },
} as const;

export default function Platform() {
  return (
    <Stack component="section" spacing={2} useFlexGap sx={{ typography: 'body1' }}>
      <Heading2 text="Pieces for organisations" />
      <DismissibleAlert severity="info" title="New groups" message="Two groups were added today." />
      <Stack {...row}>
        {statuses.map((status) => (
          <StatusChip key={status} status={status}>
            {status}
          </StatusChip>
        ))}
      </Stack>
      <PagedTable columns={columns} data={sites} pageSize={2} />
      <Rows />
      <Cards />
      <Stack {...row}>
        <AvatarGroup $size={4} $spacing={0.5}>
          {['RM', 'AK', 'JT'].map((initials) => (
            <SizedAvatar
              key={initials}
              $size={5}
              $backgroundColor={platformTheme.palette.primary.main}
            >
              {initials}
            </SizedAvatar>
          ))}
        </AvatarGroup>
        <ColouredIconButton aria-label="Add a person">
          <IconSvg icon={glyphs.plus} />
        </ColouredIconButton>
        <UnderlinedRouterLink to="/kit.html">All people</UnderlinedRouterLink>
        <TextLeftButton textLeft to="/kit.html">
          All groups
        </TextLeftButton>
        <Shifts />
      </Stack>
    </Stack>
  );
}
