/*
 * Renders a whole row as one link, with a picture, a title with a description, and a chevron. The
 * styles adapt it to narrow screens and to enlarged text.
 */
import { styled } from '@mui/material/styles';
import type { MessageDescriptor } from 'react-intl';
import {
  focusRing,
  glyphs,
  Heading2,
  InheritColourIcon,
  KitLink,
  largeTextOnPhone,
  SmallText,
} from '@/ui';

/**
 * The hover colour is limited to devices that can hover, since touch screens may keep it after a
 * tap.
 */
const Row = styled(KitLink)(({ theme }) => ({
  display: 'flex',
  // The picture stands above the texts.
  [largeTextOnPhone]: { flexWrap: 'wrap' },
  alignItems: 'center',
  gap: theme.spacing(2),
  padding: theme.spacing(2, 1),
  borderRadius: 4,
  color: theme.palette.text.primary,
  textDecoration: 'none',
  '@media (hover: hover)': { '&:hover': { backgroundColor: theme.palette.gray.lightest } },
  '&:focus-visible': focusRing(theme),
}));

const Picture = styled('img')({
  flexShrink: 0,
  width: 80,
  height: 80,
  // A smaller image leaves room for the French title "Autoévaluation" on one line.
  '@media (max-width: 359px)': { width: 48, height: 48 },
});
/**
 * `minWidth: 0` lets the texts shrink and wrap instead of pushing the chevron out. The title's
 * size is capped at 9% of the screen width: 28.8px on a 320px screen.
 */
const Texts = styled('div')({
  flexGrow: 1,
  minWidth: 0,
  '& > *': { marginTop: 0 },
  [largeTextOnPhone]: { flexBasis: '70%', '& > h2': { fontSize: 'min(1.25rem, 9vw)' } },
});

type Props = {
  to: string;
  picture: string;
  title: MessageDescriptor;
  description: MessageDescriptor;
};

/** A row that leads to a check. */
export const CheckLink = ({ to, picture, title, description }: Props) => (
  <Row to={to}>
    <Picture src={picture} alt="" />
    <Texts>
      <Heading2 text={title} />
      <SmallText text={description} />
    </Texts>
    <InheritColourIcon icon={glyphs.chevronRight} />
  </Row>
);
