/*
 * Provides three levels of headings, each a styled element around `KitText`. They carry the shared
 * class, so a parent can override their colour and margins.
 */
import { styled } from '@mui/material/styles';
import { KitText } from './KitText';
import { kitTextClass } from './kitTextClass';
import type { TextOrMessage } from './message';

type HeadingProps = { text?: TextOrMessage; title?: string; id?: string };

/**
 * With a root size of 32 px, 1.5rem would be 48 px, but on a screen 360 px wide 10.5vw limits it
 * to about 38 px. At 16 px the limit matters only below about 229 px of width.
 */
const LargeHeading = styled('h1')(({ theme }) => ({
  margin: '1.25rem 0',
  color: theme.palette.primary.main,
  fontFamily: theme.typography.h1.fontFamily,
  // With large text, a word such as "Renseignements" still fits on a phone's line.
  fontSize: 'min(1.5rem, 10.5vw)',
  lineHeight: 1.25,
  textWrap: 'balance',
}));

/**
 * The same limit as for the large heading: at a root size of 32 px and a width of 360 px it gives
 * 36 px instead of 40 px.
 */
const MediumHeading = styled('h2')(({ theme }) => ({
  margin: '1.25rem 0 0.625rem',
  color: theme.palette.primary.main,
  fontFamily: theme.typography.h2.fontFamily,
  fontSize: 'min(1.25rem, 10vw)',
  lineHeight: 1.3,
  textWrap: 'balance',
}));

const SmallHeading = styled('h3')<{ $regular?: boolean }>(({ theme, $regular }) => ({
  margin: '0.625rem 0',
  color: theme.palette.text.primary,
  fontFamily: theme.typography.h3.fontFamily,
  fontSize: '1rem',
  fontWeight: $regular ? 'normal' : 'bold',
  lineHeight: '1.25rem',
}));

export function Heading1({ text, title, id }: HeadingProps) {
  return (
    <LargeHeading className={kitTextClass} title={title} id={id}>
      <KitText text={text} />
    </LargeHeading>
  );
}

export function Heading2({ text, title, id }: HeadingProps) {
  return (
    <MediumHeading className={kitTextClass} title={title} id={id}>
      <KitText text={text} />
    </MediumHeading>
  );
}

type SmallHeadingProps = HeadingProps & {
  regular?: boolean;
  /** For a small heading that stands directly below the screen's title. */
  as?: 'h2';
};

export function Heading3({ text, title, id, regular, as }: SmallHeadingProps) {
  // `as` changes only the element, so an h2 keeps the small look and the outline skips no level.
  // When undefined, it stays an h3.
  return (
    <SmallHeading as={as} className={kitTextClass} title={title} id={id} $regular={regular}>
      <KitText text={text} />
    </SmallHeading>
  );
}
